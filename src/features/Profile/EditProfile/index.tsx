/*
 * Shows the member's stored details as fields that cannot be edited, with the PAN card as the one
 * exception. The record comes from the store through memberForm, while the typed card, its error
 * and the consent tick are local state. A valid card is dispatched as an update request; the
 * loading flag in the profile state then drives the busy cover, and the update status locks the
 * field. When the feature config turns the club API off, a closed notice takes the place of the
 * details.
 */
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CButton } from '#/components/CButton';
import { CInput } from '#/components/CInput';
import { PageContent } from '#/components/PageContent';
import { selectCurrentUserInfo } from '#/features/App/model/selectors';
import { ClubClosed } from '#/shared/ClubClosed';
import { DayField } from '#/shared/DayField';
import { BusyCover } from '#/shared/Loader/BusyCover';
import { MobileNumber } from '#/shared/MobileNumber';
import { Page } from '#/shared/Page';
import { adultTitles, TitleChoice } from '#/shared/TitleChoice';
import { FeatureConfigContext } from '#/utils/appContexts';
import { baseStyleGuide } from '#/utils/styleGuide';
import { validations } from '#/utils/validations';
import { updatePanCardRequest } from '../model/actions';
import { leaveMemberPage } from '../model/memberPages';
import { memberForm } from '../model/rules/memberForm';
import { memberBirthdays } from '../model/rules/signUpForm';
import { selectProfile } from '../model/selectors';
import { Consent, FormSection } from '../ProfileForm';

const Locked = ({ title, content }: { title: string; content: string }) => (
  <CInput isTextInput title={title} content={content} editable={false} />
);

/** The member's record. Only a PAN card can be added to it, and only once. */
function MemberDetails() {
  const dispatch = useDispatch();
  const member = memberForm(useSelector(selectCurrentUserInfo));
  // Stands beside the record's own panCard because either one is enough to lock the form. After an
  // update has succeeded, the form is locked even while the record still has no card.
  const { updatePanStatus } = useSelector(selectProfile);
  const [typedCard, setTypedCard] = useState('');
  const [isWrong, setIsWrong] = useState(false);
  const [hasAgreed, setHasAgreed] = useState(false);
  const isLocked = Boolean(member.panCard) || updatePanStatus;

  // Runs from the keyboard's submit key as well as from the button. The error is set in both
  // directions, so a valid card clears an earlier complaint; typing alone does not, and the
  // message stays until the next save. The card is sent exactly as typed.
  const save = () => {
    const isValid = validations.isPanValid(typedCard);
    setIsWrong(!isValid);
    if (isValid) dispatch(updatePanCardRequest({ panCard: typedCard }));
  };

  // The card field prefers the recorded card and falls back to the typed one, so the entry stays
  // visible when the lock comes from the update status alone. The disabled title, birthday and
  // number fields still get handlers, which do nothing. Once locked, the whole last section goes,
  // consent and button included.
  return (
    <>
      <FormSection>
        <TitleChoice titles={adultTitles} title={member.title} onChoose={() => undefined} disabled />
        <Locked title="First Name" content={member.firstName} />
        <Locked title="Last Name" content={member.lastName} />
        <View style={styles.birthday}>
          <DayField
            label="Date of birth"
            day={member.dateOfBirth}
            days={memberBirthdays()}
            enter={() => undefined}
            disabled
          />
        </View>
        <CInput
          isTextInput
          title="PAN Card"
          content={member.panCard || typedCard}
          onInputChange={setTypedCard}
          onSubmitEditing={save}
          isCode
          editable={!isLocked}
          errorMsg={isWrong ? 'Please enter a valid PAN card details' : undefined}
          testID="profile-pan-card"
        />
      </FormSection>
      <FormSection>
        <MobileNumber
          country={member.country}
          number={member.mobileNumber}
          onNumberChange={() => undefined}
          editable={false}
        />
        <Locked title="Email Address" content={member.emailAddress} />
      </FormSection>
      {!isLocked && (
        <FormSection>
          <View style={styles.submission}>
            <Consent isGiven={hasAgreed} onChange={setHasAgreed} />
            <CButton actionText="Sign Up for TarlaClub" onPress={save} testID="signup-submit" />
          </View>
        </FormSection>
      )}
    </>
  );
}

export default function EditProfile() {
  const { disableTarlaClubAPI } = useContext(FeatureConfigContext);
  // The loading flag of the card update, not the card itself. It is read here rather than in
  // MemberDetails so that the cover lies over the whole page.
  const { panCard } = useSelector(selectProfile).loading;
  return (
    <Page title="My Profile" goBack={() => leaveMemberPage('/')} style={styles.page}>
      <PageContent contentContainerStyle={styles.sections}>
        {disableTarlaClubAPI ? (
          <FormSection>
            <ClubClosed salutation="Hi!," />
          </FormSection>
        ) : (
          <MemberDetails />
        )}
      </PageContent>
      <BusyCover isBusy={panCard} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  sections: { gap: 8 },
  birthday: { marginTop: 24 },
  submission: { gap: 20 },
});
