import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { PartlyBold } from '#/components/PartlyBold';
import type { AppState } from '#/features/App/model/appState';
import type { SsrOffer } from '#/types/addons';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { baseStyleGuide } from '#/utils/styleGuide';
import { AddonScreen } from '../AddonScreen';
import { usePaxStrip } from '../AddonScreen/usePaxStrip';
import { useAddons, useAddonsFlow } from '../AddonsContext';
import { placeOf } from '../model/paxStrip';
import { type BagType, bagOptions, bagTabs } from '../model/rules/bags';
import { bagTap } from '../model/rules/bagTap';
import { isLoaded, selectLoadedAddons } from '../model/selectors';
import { usePageLoadEvent } from '../usePageLoadEvent';
import { BagChoices } from './BagChoices';
import { BagRows } from './BagRows';
import { Slabs } from './Slabs';
import { texts } from './texts';

/** Bags of one kind for every passenger, journey by journey. */
export function BagScreen({ type }: { type: BagType }) {
  const store = useStore<AppState>();
  const addons = useAddons();
  const addonsFlow = useAddonsFlow();
  const { isDesktop } = useContext(ScreenDimsContext);
  const strip = usePaxStrip((state) => (isLoaded(state) ? bagTabs(state, addonsFlow, type) : []));
  usePageLoadEvent('Excess Baggage Page');

  const onTap = (offer: SsrOffer) => {
    const current = selectLoadedAddons(store.getState());
    const selected = strip.readSelected();
    if (!current || !selected) return;
    const { actions, isAdded } = bagTap(current, addonsFlow, placeOf(selected), type, offer);
    for (const action of actions) store.dispatch(action);
    if (!isAdded) return;
    if (type === 'checkInBaggage') strip.moveSelectionToNextPassenger(500);
    if (type === 'additionalBaggage' && addonsFlow.flow === 'bookingFlow' && !isDesktop)
      strip.moveSelectionToNextPassenger();
  };

  const { currencyCode } = addons.currentBooking;
  const { wide, intro } = texts[type];
  const options = strip.selected && bagOptions(addons, addonsFlow, placeOf(strip.selected), type);
  const choices = options && { options, currencyCode, onTap };

  return (
    <AddonScreen
      strip={strip}
      title="Please make your selections for each passenger and sector."
      wide={wide}
      currencyCode={currencyCode}
    >
      <View style={styles.choices}>
        <PartlyBold parts={intro} style={styles.intro} />
        {choices && type === 'baggage' && <Slabs {...choices} />}
        {choices && type === 'additionalBaggage' && <BagChoices {...choices} columns={2} />}
        {choices && type === 'carrymoreonboard' && <BagChoices {...choices} columns={3} />}
        {choices && type === 'checkInBaggage' && <BagRows {...choices} />}
      </View>
    </AddonScreen>
  );
}

const styles = StyleSheet.create({
  choices: { gap: 16, padding: baseStyleGuide.defaultPadding, backgroundColor: baseStyleGuide.white },
  intro: { fontSize: baseStyleGuide.regularFontSize, lineHeight: 20 },
});
