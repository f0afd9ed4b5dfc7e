/*
 * Shows the checkbox for the terms, with its state held outside: the tick is read from the
 * add-ons, and a press dispatches the state that the checkbox reports. Nothing is remembered here,
 * so the tick changes when the add-ons in context do.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { settings } from '#/utils/settings';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useAddons } from '../AddonsContext';
import { toggleZeroCancellationTnC } from '../model/actions';
import { TermsCheckbox } from '../TermsCheckbox';

/** The insurance against a cancellation needs its terms accepted. */
export function ZeroCancellationTerms() {
  const dispatch = useDispatch();
  return (
    <View style={styles.terms}>
      <TermsCheckbox
        isAccepted={useAddons().isZeroCancellationTnCChecked}
        onSelect={(state) => dispatch(toggleZeroCancellationTnC(state))}
        to={`${settings.staticPagesUrl}/ZeroCancellation.aspx`}
        before="I confirm that the travelling passengers are Indian Nationals, above the age of 3 months and below 70 years of age and agree to the "
      />
    </View>
  );
}

const styles = StyleSheet.create({ terms: { padding: baseStyleGuide.defaultPadding } });
