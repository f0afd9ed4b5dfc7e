/*
 * Pays by UPI in one of two ways: through an app found on the phone, using payOnPhone, or by a
 * request to a typed address, using payThroughBank. Both stand in the same list of choices, and
 * the chosen name decides which press is registered. The apps can only be looked up once there is
 * an order, so they may join the list later; the address has to be verified before it can be used.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { clientConfig } from '#/clientConfig';
import { CButton } from '#/components/CButton';
import { findUpiApps, isPaymentSdkReady, type UpiApp } from '#/platform/paymentSdkOnPhones';
import { Entry } from '../entries/Entry';
import { EntryInput } from '../entries/EntryInput';
import { endUrls, payOnPhone } from '../gateway/payOnPhone';
import { payThroughBank } from '../gateway/payThroughBank';
import { selectPrePayment } from '../model/selectors';
import { type Press, useWayOfPaying } from '../wayOfPaying';
import { askUntilKnown } from './askUntilKnown';
import { PictureChoices } from './PictureChoices';
import { useAddressCheck } from './useAddressCheck';

/**
 * Compared exactly, case included, with the names that the phone reports. These names also serve
 * as ids of the choices.
 */
const KNOWN_APPS = ['GPay', 'PhonePe', 'Amazon', 'Paytm', 'CRED'];
const COLLECT = 'UPI Collect';

const { upiIcons } = clientConfig;
/**
 * Icons are looked up in capitals, so "GPay" becomes "GPAY"; a name without an icon gets the
 * default one.
 */
const pictureOf = (appName: string) => upiIcons[appName.toUpperCase()] ?? upiIcons.DEFAULT;

/** The apps on this phone that pay by UPI, as soon as there is an order to ask them for. */
function useUpiApps() {
  const { orderId } = useSelector(selectPrePayment);
  const [apps, setApps] = useState<readonly UpiApp[]>([]);
  useEffect(() => {
    // No order, no question; the effect runs again when the id arrives.
    if (orderId === null) return;
    // While the SDK is not ready the answer is undefined, and the question is repeated two seconds
    // later. An empty list counts as an answer and ends the asking. The returned function stops it
    // when the order changes or the component unmounts.
    return askUntilKnown(async () => ((await isPaymentSdkReady()) ? findUpiApps(orderId) : undefined), setApps);
  }, [orderId]);
  return apps.filter(({ appName }) => KNOWN_APPS.includes(appName));
}

const payWithApp =
  ({ packageName }: UpiApp): Press =>
  () => {
    const request = { upiSdkPresent: true, showLoader: false, payWithApp: packageName, displayNote: 'UPI Intent' };
    return { start: (order) => payOnPhone(order, { action: 'upiTxn', ...request, endUrls }) };
  };

const payFromAddress =
  (upi_vpa: string): Press =>
  () => ({
    start: (order) => payThroughBank(order, { payment_method_type: 'UPI', payment_method: 'UPI', upi_vpa }),
  });

/**
 * Keyed by the boolean written as text. An undefined verdict has to be sorted out before the
 * lookup, as it has no entry.
 */
const verdicts = {
  true: { text: 'Verified!', isError: false },
  false: { text: 'Failed to verify VPA!', isError: true },
};

/** An app on the phone that pays at once, or the address of one that is asked for the money. */
export function Upi() {
  const apps = useUpiApps();
  const [chosen, setChosen] = useState<string>();
  const [address, setAddress] = useState('');
  const { check, isValid } = useAddressCheck(address);
  // The collect choice is not among the known apps, so it finds none here and falls through to the
  // address.
  const app = apps.find(({ appName }) => appName === chosen);
  const isCollected = chosen === COLLECT;

  // The verdict belongs to the exact address that was checked, so editing the text afterwards
  // withdraws the press until it is verified again.
  useWayOfPaying('upi', app ? payWithApp(app) : isCollected && isValid ? payFromAddress(address) : undefined);

  // Collecting comes last and is offered even when no app was found.
  const names = [...apps.map(({ appName }) => appName), COLLECT];
  return (
    <>
      <PictureChoices
        label="UPI apps"
        choices={names.map((name) => ({ id: name, text: name, picture: pictureOf(name) }))}
        chosen={chosen}
        onChoose={setChosen}
        testID="upi"
      />
      {isCollected && (
        <View style={styles.address}>
          <Entry
            title="Enter VPA"
            message={isValid === undefined ? undefined : verdicts[`${isValid}`]}
            style={styles.entry}
          >
            <EntryInput
              value={address}
              onChangeText={setAddress}
              aria-label="VPA"
              keyboardType="email-address"
              testID="upi-vpa"
            />
          </Entry>
          <CButton actionText="Verify VPA" buttonType={address ? 'outline' : 'disabled'} onPress={check} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  address: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  entry: { flex: 1 },
});
