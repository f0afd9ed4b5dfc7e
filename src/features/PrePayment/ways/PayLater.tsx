/*
 * Presents a lender's credit as a way of paying, with a text on its terms and steps. There is
 * nothing to pick or type, so the component holds no state, and its press can go straight to
 * payThroughBank with a fixed method.
 */
import { StyleSheet, View } from 'react-native';
import { clientConfig } from '#/clientConfig';
import { Image } from '#/components/Image';
import { Text } from '#/components/Text';
import { baseStyleGuide } from '#/utils/styleGuide';
import { payThroughBank } from '../gateway/payThroughBank';
import { useWayOfPaying } from '../wayOfPaying';

/**
 * The const assertion keeps each entry a pair, so that the destructuring below yields two strings.
 * The first one is also the React key and has to stay unique.
 */
const steps = [
  ['Apply', 'Use PAN details to get instant approval'],
  ['Validate', 'Authenticate your identity'],
  ['Use', 'Use approved credit amount to book flight tickets'],
  ['Repay', 'Make timely payments & track details online'],
] as const;

/** A lender pays for the traveller. */
export function PayLater() {
  // Registered from the first render on, and without a check of its own, as no entry could be
  // wrong here.
  useWayOfPaying('paylater', () => ({
    // The order arrives as an argument, so nothing is sent before start is called.
    start: (order) =>
      payThroughBank(order, { payment_method_type: 'CONSUMER_FINANCE', payment_method: 'CAPITALFLOAT' }),
  }));

  return (
    <View style={styles.texts}>
      <Text>Pay later/Cardless EMI</Text>
      <Text style={styles.text}>
        Instant credit approval | No interest on 3 months credit period | No credit card required | Choose from 3/6/9/12
        months EMI options | No pre-closure fees
      </Text>
      <Text style={styles.strong}>Avail in four easy steps:</Text>
      {steps.map(([name, text]) => (
        <Text key={name} style={styles.text}>
          <Text style={styles.strong}>{name} -</Text> {text}
        </Text>
      ))}
      <Text style={styles.text}>
        Keep your <Text style={[styles.strong, styles.underlined]}>PAN, Aadhar and UPI ID</Text> details ready before
        proceeding.
      </Text>
      <View style={styles.lender}>
        <Text style={styles.text}>Powered by:</Text>
        <Image source={{ uri: clientConfig.payLaterLogo }} style={styles.logo} alt="The lender" />
      </View>
    </View>
  );
}

/**
 * The strong and underlined styles set one property each, so they can be combined, as on the
 * documents to keep ready.
 */
const styles = StyleSheet.create({
  texts: { gap: 8 },
  text: { lineHeight: 20 },
  strong: { fontWeight: baseStyleGuide.semiBoldFontWeight },
  underlined: { textDecorationLine: 'underline' },
  lender: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  logo: { width: 96, height: 28, resizeMode: 'contain' },
});
