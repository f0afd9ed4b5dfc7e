/*
 * Draws the member sign-up page and joins it to the hook that owns the form. The hook's result is
 * spread into three field sections and a submit section, so field edits go through its `enter` and
 * presses through its `submit`. Each field section records its top offset on layout, and the hook
 * calls back with a section name so that the page can scroll there. Once the store asks for the
 * OTP screen, that screen takes the busy cover's place and works through the hook's `sendCode` and
 * `join`. When the config turns the club API off, a notice replaces the form.
 */
import { type ComponentProps, type ComponentRef, useContext, useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CButton } from '#/components/CButton';
import { CInput } from '#/components/CInput';
import { PageContent } from '#/components/PageContent';
import { Text } from '#/components/Text';
import type { TextInput } from '#/components/TextInput';
import { navigation } from '#/platform/navigation';
import { ClubClosed } from '#/shared/ClubClosed';
import { CountryChoice } from '#/shared/CountryChoice';
import { DayField } from '#/shared/DayField';
import { BusyCover } from '#/shared/Loader/BusyCover';
import { MobileNumber } from '#/shared/MobileNumber';
import { Page } from '#/shared/Page';
import { PasswordInput } from '#/shared/PasswordInput';
import { adultTitles, TitleChoice } from '#/shared/TitleChoice';
import { FeatureConfigContext } from '#/utils/appContexts';
import { readName, readNumber } from '#/utils/readEntry';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useOnChange } from '#/utils/useOnChange';
import { ClubLogo } from '../ClubLogo';
import { memberBirthdays } from '../model/rules/signUpForm';
import { selectProfile } from '../model/selectors';
import { currentSignIn, toSignIn } from '../model/signInFlow';
import { Consent, FormSection } from '../ProfileForm';
import { OtpSignUp } from './OtpSignUp';
import { type SectionName, type SignUpForm, useSignUpForm } from './useSignUpForm';

/**
 * Looks up the sign-in flow at the moment of the press, not at render. With no `backLink` to
 * return to, the user lands on the sign-in page instead.
 */
function goBack() {
  const { backLink } = currentSignIn();
  if (backLink) navigation.backTo(backLink);
  else toSignIn();
}

/**
 * A section gets the hook's whole result and picks what it needs. The layout callback borrows its
 * type from `FormSection`, so the two can't drift apart.
 */
type SectionProps = SignUpForm & { onLayout: ComponentProps<typeof FormSection>['onLayout'] };

/**
 * Each field hands `enter` an object with just its own key, and `enter` merges that over the other
 * entries. The values shown come back from the store through `form`, so nothing is kept here.
 */
const PersonalDetails = ({ form, complaints, enter, onLayout }: SectionProps) => (
  <FormSection onLayout={onLayout}>
    <ClubLogo />
    <Text role="heading" aria-level={2} style={styles.heading}>
      Member Enrollment
    </Text>
    <Text style={styles.subHeading}>Enter the world of rewards</Text>
    <TitleChoice titles={adultTitles} title={form.title} onChoose={(title) => enter({ title })} testID="signup-title" />
    <CInput
      isTextInput
      title="First Name"
      content={form.firstName}
      read={readName}
      onInputChange={(firstName) => enter({ firstName })}
      errorMsg={complaints.firstName}
      autoFocus
      testID="signup-first-name"
    />
    <CInput
      isTextInput
      title="Last Name"
      content={form.lastName}
      read={readName}
      onInputChange={(lastName) => enter({ lastName })}
      errorMsg={complaints.lastName}
      testID="signup-last-name"
    />
    <View style={styles.birthday}>
      <DayField
        label="Date of birth"
        day={form.dateOfBirth}
        days={memberBirthdays()}
        enter={(dateOfBirth) => enter({ dateOfBirth })}
        errorMsg={complaints.dateOfBirth}
      />
    </View>
  </FormSection>
);

/**
 * Besides drawing its fields, this section moves the focus to the email field when a request
 * tracked by `loading.signUp` ends and the last submit found no complaints. `isFlawless` counts
 * the form's own checks, not the "already exists" messages, so the focus also moves when the
 * number turns out to be taken.
 */
function ContactDetails({ form, complaints, isFlawless, enter, onLayout }: SectionProps) {
  const { signUp } = useSelector(selectProfile).loading;
  const email = useRef<ComponentRef<typeof TextInput>>(null);
  // Remembers the flag's previous value. It is a ref because changing it needs no new render, and
  // it starts as false so that an idle page doesn't look like a finished request.
  const wasChecking = useRef(false);

  useOnChange([signUp], () => {
    // Passes only on the step from true to false. The start of a request stores true below, and
    // its end then finds `wasChecking` true with `signUp` false.
    if (wasChecking.current && !signUp && isFlawless) email.current?.focus();
    // Has to come after the test: stored earlier, the old and new values would be equal and the
    // focus would never move.
    wasChecking.current = signUp;
  });

  return (
    <FormSection onLayout={onLayout}>
      <MobileNumber
        country={form.countryDetails}
        number={form.mobileNumber}
        onNumberChange={(mobileNumber) => enter({ mobileNumber })}
        errorMsg={complaints.mobileNumber}
        testID="signup-mobile"
      />
      <CInput
        isTextInput
        forwardedRef={email}
        title="Email Address"
        content={form.emailAddress}
        onInputChange={(emailAddress) => enter({ emailAddress })}
        keyboardType="email-address"
        errorMsg={complaints.emailAddress}
        testID="signup-email"
      />
    </FormSection>
  );
}

/**
 * Submitting from the keyboard in the last field runs the same `submit` as the button, so both
 * ways pass the same checks.
 */
const LoginInformation = ({ form, complaints, enter, submit, onLayout }: SectionProps) => (
  <FormSection onLayout={onLayout}>
    <PasswordInput
      title="Password"
      autoComplete="new-password"
      content={form.password}
      onInputChange={(password) => enter({ password })}
      errorMsg={complaints.password}
      testID="signup-password"
    />
    <CInput
      isTextInput
      isSecure
      title="Confirm Password"
      autoComplete="new-password"
      content={form.confirmPassword}
      onInputChange={(confirmPassword) => enter({ confirmPassword })}
      onSubmitEditing={submit}
      errorMsg={complaints.confirmPassword}
      testID="signup-confirm-password"
    />
  </FormSection>
);

/**
 * Takes the hook's result without a layout callback, since no field of the hook's section table
 * sits here and the page is never asked to scroll to it. The button takes its disabled look while
 * the store reports the number or the address as an existing member's.
 */
const Submission = ({ hasAgreed, setHasAgreed, isTaken, submit }: SignUpForm) => (
  <FormSection>
    <View style={styles.submission}>
      <Consent isGiven={hasAgreed} onChange={setHasAgreed} />
      <CButton
        actionText="Sign Up for TarlaClub"
        buttonType={isTaken ? 'disabled' : 'default'}
        onPress={submit}
        testID="signup-submit"
      />
    </View>
  </FormSection>
);

export default function SignUp() {
  const { disableTarlaClubAPI } = useContext(FeatureConfigContext);
  const { showOtpScreen, loading } = useSelector(selectProfile);
  const content = useRef<ScrollView>(null);
  // Top offsets by section name, filled in as the sections are laid out. A ref suits them, as a
  // new offset changes nothing on screen.
  const tops = useRef<Partial<Record<SectionName, number>>>({});
  // Both refs are read when the hook calls back, not when this line runs, so a scroll uses the
  // newest offsets.
  const form = useSignUpForm((section) => content.current?.scrollTo({ y: tops.current[section] }));
  const sectionProps = (section: SectionName): SectionProps => ({
    ...form,
    onLayout: ({ nativeEvent }) => {
      // `layout.y` counts from the parent view, so it serves as a scroll position only while the
      // sections' parent starts at the top of the scrolled content.
      tops.current[section] = nativeEvent.layout.y;
    },
  });
  // A new country also changes how the number is read, so both go into one `enter` call. Two calls
  // would each start from the same rendered form, and the second would put the old country back.
  return (
    <CountryChoice
      current={form.form.countryDetails}
      onChoose={(countryDetails) =>
        form.enter({ countryDetails, mobileNumber: readNumber(form.form.mobileNumber, countryDetails) })
      }
    >
      <Page title="Sign Up" goBack={goBack} action={{ text: 'Log In', cb: toSignIn }} style={styles.page}>
        <PageContent ref={content} contentContainerStyle={styles.sections}>
          {disableTarlaClubAPI ? (
            <FormSection>
              <ClubClosed salutation="Hi!," />
            </FormSection>
          ) : (
            <>
              <PersonalDetails {...sectionProps('person')} />
              <ContactDetails {...sectionProps('contact')} />
              <LoginInformation {...sectionProps('login')} />
              <Submission {...form} />
            </>
          )}
        </PageContent>
        {showOtpScreen ? (
          <OtpSignUp sendOtp={form.sendCode} verifyOtp={form.join} />
        ) : (
          <BusyCover isBusy={loading.signUp} />
        )}
      </Page>
    </CountryChoice>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  sections: { gap: 8 },
  heading: { marginTop: 16, fontSize: baseStyleGuide.mediumFontSize, fontWeight: baseStyleGuide.semiBoldFontWeight },
  subHeading: { marginTop: 4, marginBottom: 24, color: baseStyleGuide.baseDarkTextColorWithOpacity(0.6) },
  birthday: { marginTop: 24 },
  submission: { gap: 20 },
});
