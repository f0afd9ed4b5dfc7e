/*
 * Lists the available currencies as radio buttons and stores a choice only once it is confirmed. A
 * press changes nothing but the local touched; Done dispatches it and goes back, while the back
 * button leaves and lets it go. The choices come from MetaInfoContext, and the one marked at first
 * comes from the search in the store.
 */
import { useContext, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Header } from '#/components/Header';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { setCurrencyCode } from '#/containers/App/model/actions';
import { makeSelectSearchParams } from '#/containers/App/model/selectors';
import { searchCurrency } from '#/containers/SearchPage/model/rules/searchCurrency';
import { navigation } from '#/platform/navigation';
import { MetaInfoContext } from '#/utils/appContexts';
import { safeArea } from '#/utils/safeArea';
import { baseStyleGuide } from '#/utils/styleGuide';
import { trackClickEventOnHomePage } from '../model/clickAnalytics';

/**
 * One instance for the whole module. Created inside the component, it would be a new selector on
 * each render, and a remembered result would be lost.
 */
const selectSearchParams = makeSelectSearchParams();

/** "Done" stores the touched currency. */
export default function CurrencyScreen() {
  const dispatch = useDispatch();
  const { availableCurrencies } = useContext(MetaInfoContext);
  const search = useSelector(selectSearchParams);
  // Undefined until the first press, which tells a user who chose nothing from one who pressed the
  // currency already marked.
  const [touched, setTouched] = useState<string>();
  // The pressed currency wins over the one of the search. If the search gives INR and the user
  // presses USD, USD is marked while the store keeps INR until Done.
  const selected = touched ?? searchCurrency(search);

  const onDone = () => {
    trackClickEventOnHomePage('Currencies', 'Done');
    // Without a press nothing is dispatched, so a currency that searchCurrency merely supplied is
    // not stored as if the user had chosen it.
    if (touched) dispatch(setCurrencyCode({ currency: touched }));
    navigation.goBack();
  };
  const onClose = () => {
    trackClickEventOnHomePage('Currencies', 'Back');
    navigation.goBack();
  };

  return (
    <View role="main" style={styles.screen}>
      {safeArea.renderSafeAreaView()}
      <Header
        headerText="Select Currency"
        isBackButton
        backButton={{ cb: onClose, testID: 'home-currencies-back-btn' }}
        isActionItem
        actionItem={{ text: 'Done', cb: onDone, testID: 'home-currencies-action-btn' }}
      />
      <ScrollView>
        <View role="radiogroup" aria-label="Currency" style={styles.list}>
          {availableCurrencies.map(({ id, text }) => (
            <Touchable
              key={id}
              role="radio"
              aria-checked={id === selected}
              onPress={() => setTouched(id)}
              style={[styles.row, id === selected && styles.selectedRow]}
            >
              <Text style={[styles.name, id === selected && styles.selectedName]}>{`${id} - ${text}`}</Text>
            </Touchable>
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

const { black, defaultPadding, lightGrey, secondaryColor, white } = baseStyleGuide;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: white },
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
