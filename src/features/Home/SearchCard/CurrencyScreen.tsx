/*
 * Lets the user pick the currency of the search from a list of radio buttons. A press changes only
 * local state; the store is written when EditorScreen calls `save`, so leaving by the back button
 * drops the choice.
 */
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { setCurrencyCode } from '#/features/App/model/actions';
import { selectSearchParams } from '#/features/App/model/selectors';
import { searchCurrency } from '#/features/SearchPage/model/rules/searchCurrency';
import { arrowKeys } from '#/platform/arrowKeys';
import { MetaInfoContext } from '#/utils/appContexts';
import { baseStyleGuide } from '#/utils/styleGuide';
import { EditorScreen } from './EditorScreen';

export default function CurrencyScreen() {
  const dispatch = useDispatch();
  const { availableCurrencies = [] } = useContext(MetaInfoContext);
  const search = useSelector(selectSearchParams);
  // Undefined until the first press, which sets an actual choice apart from the currency that
  // merely follows from the search.
  const [touched, setTouched] = useState<string>();
  const selected = touched ?? searchCurrency(search);
  // In a radio group only one option is in the tab order. That is the selected one, or the first
  // if the selected currency is not offered: with EUR and USD on offer and GBP selected, EUR takes
  // it. An empty list leaves this undefined.
  const tabStop = availableCurrencies.find(({ id }) => id === selected) ?? availableCurrencies[0];

  const save = () => {
    // "Done" without a press dispatches nothing, so a derived currency is not stored as if it had
    // been chosen.
    if (touched) dispatch(setCurrencyCode({ currency: touched }));
  };

  return (
    <EditorScreen title="Select Currency" name="Currencies" save={save}>
      <View role="radiogroup" aria-label="Currency" {...arrowKeys()} style={styles.list}>
        {availableCurrencies.map(({ id, text }) => (
          <Touchable
            key={id}
            role="radio"
            aria-checked={id === selected}
            tabIndex={id === tabStop?.id ? 0 : -1}
            onPress={() => setTouched(id)}
            style={[styles.row, id === selected && styles.selectedRow]}
          >
            <Text style={[styles.name, id === selected && styles.selectedName]}>{`${id} - ${text}`}</Text>
          </Touchable>
        ))}
      </View>
    </EditorScreen>
  );
}

const { black, defaultPadding, lightGrey, secondaryColor, white } = baseStyleGuide;

const styles = StyleSheet.create({
  list: { gap: 8, padding: defaultPadding },
  row: {
    padding: 14,
    borderWidth: 1,
    borderColor: lightGrey,
    borderRadius: baseStyleGuide.defaultBorderRadius,
    backgroundColor: white,
  },
  selectedRow: { borderColor: secondaryColor, backgroundColor: secondaryColor },
  name: {
    color: black,
    fontSize: baseStyleGuide.primaryBtnFontSize,
    fontWeight: baseStyleGuide.semiBoldFontWeight,
  },
  selectedName: { color: white },
});
