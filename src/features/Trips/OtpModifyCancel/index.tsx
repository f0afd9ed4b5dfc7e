import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Navigate } from 'react-router';
import { CButton } from '#/components/CButton';
import { PageContent } from '#/components/PageContent';
import { Text } from '#/components/Text';
import { navigation } from '#/platform/navigation';
import { CountryChoice } from '#/shared/CountryChoice';
import { BusyCover } from '#/shared/Loader/BusyCover';
import { Page } from '#/shared/Page';
import type { BookingChange } from '#/types/club';
import { FeatureConfigContext } from '#/utils/appContexts';
import { contactUs } from '#/utils/contactUs';
import { baseStyleGuide } from '#/utils/styleGuide';
import { acceptCode } from '../model/actions';
import { changeScreens, needsCode } from '../model/rules/changeGate';
import { selectTrips } from '../model/selectors';
import { CodeEntry } from '../oneTimeCode/CodeEntry';
import { useOneTimeCode } from '../oneTimeCode/useOneTimeCode';
import { useOpenBooking } from '../useOpenBooking';
import { NumberChoice, useChosenNumber } from './NumberChoice';

function AgentNotice() {
  const { addressOf } = useOpenBooking();
  const goBack = () => navigation.backTo(addressOf());
  return (
    <Page title="Information" goBack={goBack}>
      <PageContent contentContainerStyle={styles.content}>
        <Text style={styles.text}>
          This booking has been made through an agent or third party website. All changes need to be made through the
          agent or website that was used to make the booking.
        </Text>
        <Text style={styles.text}>{`For any queries, you can write to: ${contactUs.emailId}`}</Text>
        <CButton actionText="OK" onPress={goBack} />
      </PageContent>
    </Page>
  );
}

type Props = { purpose: BookingChange };

/** What the backend tells the traveller by itself once the code was right. */
const messagesFor = (isModify: boolean) => ({
  dataForResultSmsEmail: { sendSmsMailForSuccess: true, TemplateID: isModify ? 5 : 4, SendMail: 'false' },
  redirectObj: { isModify },
});

function CodeForm({ purpose }: Props) {
  const dispatch = useDispatch();
  const { booking, addressOf } = useOpenBooking();
  const number = useChosenNumber();
  const code = useOneTimeCode(purpose);
  const { recordLocator, contacts } = booking;
  const email = contacts.P?.emailAddress;
  const isModify = purpose === 'CHANGEBOOKING';

  const verify = async (otp: string) => {
    const userId = number.verifiedId;
    if (!(await code.verify({ otp, userId, email, ...messagesFor(isModify) }))) return;
    const comment = `${isModify ? 'Change' : 'Cancellation'} performed. OTP sent to : ${userId}`;
    dispatch(acceptCode({ recordLocator, purpose, comment }));
  };

  return (
    <CountryChoice current={number.country} onChoose={number.setCountry}>
      <Page title="OTP" goBack={() => navigation.backTo(addressOf())}>
        <PageContent contentContainerStyle={styles.content}>
          {code.isSent ? (
            <CodeEntry
              code={code}
              sentTo={number.isOther ? number.userId : number.own}
              onResend={() => code.send({ userId: number.userId, isModify })}
              onVerify={verify}
            />
          ) : (
            <NumberChoice
              number={number}
              onConfirm={() => number.check() && code.send({ userId: number.userId, isModify, email })}
            />
          )}
          {code.message !== '' && (
            <Text role="alert" style={styles.failure}>
              {code.message}
            </Text>
          )}
        </PageContent>
        <BusyCover isBusy={code.isBusy} />
      </Page>
    </CountryChoice>
  );
}

/** A code proves who the traveller is before a flight that was sold elsewhere is moved or cancelled. */
export default function OtpModifyCancel({ purpose }: Props) {
  const { booking, addressOf } = useOpenBooking();
  const { acceptedCodes } = useSelector(selectTrips);
  const { disableModifyCancelOtpLabel } = useContext(FeatureConfigContext);
  if (!needsCode(booking, purpose, acceptedCodes)) return <Navigate replace to={addressOf(changeScreens[purpose])} />;
  return disableModifyCancelOtpLabel ? <AgentNotice /> : <CodeForm purpose={purpose} />;
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: baseStyleGuide.defaultPadding },
  text: { lineHeight: 20 },
  failure: { color: baseStyleGuide.error },
});
