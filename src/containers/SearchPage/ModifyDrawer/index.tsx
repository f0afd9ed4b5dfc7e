import { useContext } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { SearchForm } from '#/AppComponents/SearchForm';
import { startSearch } from '#/AppComponents/SearchForm/startSearch';
import { CustomModal } from '#/components/CustomModal';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { setModifyDrawerState } from '#/containers/App/model/actions';
import type { AppState } from '#/containers/App/model/appState';
import { makeSelectLoggedIn, makeSelectModifyDrawerOpened } from '#/containers/App/model/selectors';
import { CrossCloseIcon } from '#/icons';
import { navigation } from '#/platform/navigation';
import { SafeAreaView } from '#/platform/SafeAreaView';
import { ScreenDimsContext } from '#/utils/appContexts';
import { gradient } from '#/utils/gradient';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { useFlightResults } from '../FlightResultsContext';

const selectIsDrawerOpen = makeSelectModifyDrawerOpened();
const selectIsLoggedIn = makeSelectLoggedIn();

const TITLE = 'Modify Search';

/** Changes the search without a way back to the home screen. */
export function ModifyDrawer() {
  const { closeModifyDrawer } = useFlightResults();
  const store = useStore<AppState>();
  const isOpen = useSelector(selectIsDrawerOpen);
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const { isDesktop } = useContext(ScreenDimsContext);
  const openResults = (address: string) => {
    store.dispatch(setModifyDrawerState());
    navigation.push(address);
  };
  return (
    <CustomModal visible={isOpen} title={TITLE} onClose={closeModifyDrawer}>
      <SafeAreaView edges={['bottom']} style={[baseStyleSheet.modalEnvelop, isDesktop && styles.desktopVeil]}>
        <View style={styles.drawer}>
          <View style={styles.bar}>
            <Text role="heading" aria-level={2} style={styles.title}>
              {TITLE}
            </Text>
            <Touchable aria-label="Close" onPress={closeModifyDrawer} testID="modify-close" style={styles.close}>
              <CrossCloseIcon width={14} height={14} fill={baseStyleGuide.white} />
            </Touchable>
          </View>
          <ScrollView>
            <SearchForm
              keepsChildren
              passengersTitle="Travellers"
              isLoggedIn={isLoggedIn}
              onSearch={(search) => startSearch(store, search, openResults)}
            />
          </ScrollView>
        </View>
      </SafeAreaView>
    </CustomModal>
  );
}

const { defaultPadding, primaryColor, primaryColorFirstShade, white } = baseStyleGuide;

const styles = StyleSheet.create({
  desktopVeil: { justifyContent: 'center' },
  drawer: { width: '100%', maxWidth: 768, maxHeight: '100%', alignSelf: 'center' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 48,
    paddingLeft: defaultPadding,
    ...gradient(primaryColor, primaryColorFirstShade),
  },
  title: { color: white, fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: baseStyleGuide.semiBoldFontWeight },
  close: { padding: 17 },
});
