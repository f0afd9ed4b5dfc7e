/*
 * Offers the special fares as a group of radio buttons and keeps the stored choice in step with
 * what is on offer. The fares are built anew on each render from the configuration, the login
 * state and the search, and each is merged with its tooltip data. A tap goes to the caller through
 * handleSpecialCat, while a choice that is no longer available is cleared straight in the store.
 * Wide windows explain a fare in a tooltip, and phones do so in a sheet opened from the heading.
 */
import { type ReactNode, type Ref, Suspense, useContext, useRef, useState } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Link } from '#/components/Link';
import { lazyPart } from '#/components/lazyScreen';
import { RadioBase } from '#/components/RadioBase';
import { Text } from '#/components/Text';
import { Tooltip } from '#/components/Tooltip';
import { Touchable } from '#/components/Touchable';
import { updatePax, updateSpecialCat } from '#/features/App/model/actions';
import { selectIsLoggedIn, selectStations } from '#/features/App/model/selectors';
import { homeMessages } from '#/features/Home/model/texts';
import { offeredSpecialFares, tapSpecialCat, toolTipInformation } from '#/features/SearchPage/model/rules/specialFares';
import { InfoLineIcon, SpecialAssistanceIcon } from '#/icons';
import type { SearchParams } from '#/types/search';
import { FeatureConfigContext, MetaInfoContext } from '#/utils/appContexts';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { settings } from '#/utils/settings';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useOnChange } from '#/utils/useOnChange';
import { leavesIndia } from './leavesIndia';

/**
 * Split off from the main code and requested when the sheet first renders, which is why it stands
 * inside Suspense below.
 */
const SpecialFaresSheet = lazyPart(() => import('./SpecialFaresSheet'));

function SpecialAssistance() {
  const { isDesktop } = useContext(ScreenDimsContext);
  return (
    <Link
      to={`${settings.staticPagesUrl}/SpecialAssistance.aspx`}
      external
      style={[styles.assistance, isDesktop && styles.desktopAssistance]}
    >
      <SpecialAssistanceIcon width={14} height={18} />
      <Text style={[styles.text, isDesktop && styles.desktopText]}>Special Assistance</Text>
    </Link>
  );
}

/** On a phone the fares scroll past, white on red; a wide window shows all of them on white. */
function FareRow({ ref, children }: { ref: Ref<ScrollView>; children: ReactNode }) {
  const { isDesktop } = useContext(ScreenDimsContext);
  // The role goes on the view that directly holds the fares in both layouts, not on the ScrollView
  // around it.
  const group = { role: 'radiogroup', 'aria-label': 'Special fares' } as const;
  // The ref isn't attached here, as there is nothing to scroll; its current value stays null,
  // which the scroll handler allows for.
  if (isDesktop) {
    return (
      <View {...group} style={styles.wrappingRow}>
        {children}
      </View>
    );
  }
  return (
    <ScrollView ref={ref} horizontal showsHorizontalScrollIndicator={false} style={styles.fares}>
      <View {...group} style={styles.row}>
        {children}
      </View>
    </ScrollView>
  );
}

/** Scrolls the row to the fare that was chosen on an earlier visit: it may stand beyond the edge. */
function useChosenInSight(chosen: string) {
  const row = useRef<ScrollView>(null);
  // State without a setter freezes the value of the first render, so later choices can be told
  // from the one the traveller came with.
  const [chosenBefore] = useState(chosen);
  const show = ({ nativeEvent }: LayoutChangeEvent) =>
    row.current?.scrollTo({ x: nativeEvent.layout.x, animated: false });
  // A fare gets the handler if it is chosen now and was chosen at the first render. Arriving with
  // A and tapping B gives it to neither, so the row doesn't jump under the finger.
  return { row, layoutHandler: (fare: string) => (fare === chosen && fare === chosenBefore ? show : undefined) };
}

type Props = {
  searchParams: SearchParams;
  handleSpecialCat: (category: string) => void;
  /** What each fare asks for and gives, by its category. */
  infoText?: Parameters<typeof offeredSpecialFares>[2];
};

export function SpecialFares({
  searchParams,
  handleSpecialCat,
  infoText = homeMessages.specialCategories.infoText,
}: Props) {
  const dispatch = useDispatch();
  const metaInfo = useContext(MetaInfoContext);
  const featureConfig = useContext(FeatureConfigContext);
  const isLoggedIn = useSelector(selectIsLoggedIn);
  // Both useSelector calls are hooks, also the one inside the argument, so they must run on every
  // render, above the early return.
  const isInternational = leavesIndia(searchParams, useSelector(selectStations));
  const { isDesktop } = useContext(ScreenDimsContext);
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const { specialCategory } = searchParams;
  const { row, layoutHandler } = useChosenInSight(specialCategory);

  // All that toolTipInformation may need to judge a fare; whatever fields it returns win over the
  // fare's own when the two are spread below.
  const context = { searchParams, isInternational, isLoggedIn, metaInfo, featureConfig };
  const fares = offeredSpecialFares(metaInfo, featureConfig, infoText).map((fare) => ({
    ...fare,
    ...toolTipInformation(fare, context),
  }));
  // True for a choice that is missing from the list or disabled in it. No choice at all doesn't
  // count, nor does an empty list, so a stored category survives while no fares are offered.
  const isChosenGone =
    specialCategory !== '' &&
    fares.length > 0 &&
    !fares.some(({ id, isDisabled }) => id === specialCategory && !isDisabled);

  // Reacts to the flag turning true and ignores its turning false. The passengers are worked out
  // as for a tap on the chosen fare, from parameters that still carry the category, and then the
  // category is emptied. Both go to the store directly, so handleSpecialCat isn't called.
  useOnChange([isChosenGone], () => {
    if (!isChosenGone) return;
    dispatch(updatePax(tapSpecialCat(searchParams, specialCategory).pax));
    dispatch(updateSpecialCat(''));
  });

  // Has to stay below the hooks, whose number must not change between renders. Without fares the
  // assistance link is gone too.
  if (fares.length === 0) return null;
  return (
    <View>
      {!isDesktop && (
        <Touchable onPress={() => setIsSheetOpen(true)} aria-haspopup="dialog" style={styles.heading}>
          <Text style={styles.text}>Special Fare Options</Text>
          <InfoLineIcon width={14} height={14} fill={baseStyleGuide.white} />
        </Touchable>
      )}
      <FareRow ref={row}>
        {fares.map((fare) => {
          // Has a key of its own because it is returned bare in one case below; where it is
          // wrapped, the wrapper needs the key. A disabled fare is never drawn as active, even
          // before the stored choice is cleared.
          const item = (
            <RadioBase
              key={fare.id}
              item={fare}
              isActive={fare.id === specialCategory && !fare.isDisabled}
              disabled={fare.isDisabled}
              onItemClick={() => handleSpecialCat(fare.id)}
              specialCategoryButton
              extStyles={{ itemWrapper: isDesktop && styles.radio }}
            />
          );
          // The wrapper is a direct child of the row, so the x it reports is measured from the
          // row's start and can be used as the scroll position.
          if (!isDesktop) {
            return (
              <View key={fare.id} onLayout={layoutHandler(fare.id)}>
                {item}
              </View>
            );
          }
          // No tooltip where the fare can't be chosen or has no text to show.
          if (fare.isDisabled || !fare.tooltipData) return item;
          return (
            <Tooltip key={fare.id} content={<Text style={styles.tooltip}>{fare.tooltipData}</Text>}>
              {item}
            </Tooltip>
          );
        })}
        <SpecialAssistance />
      </FareRow>
      {isSheetOpen && (
        <Suspense>
          <SpecialFaresSheet fares={fares} close={() => setIsSheetOpen(false)} />
        </Suspense>
      )}
    </View>
  );
}

const { baseLightTextColorWithOpacity, defaultPadding, smallFontSize, white } = baseStyleGuide;

/**
 * The negative margin lets the fares scroll to the window's edges, and the row puts the space back
 * less 5, which the assistance link has as its own margin. With a padding of 16 the row starts 11
 * in and a margin of 5 makes up the rest.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 6, paddingVertical: 8 },
  text: { color: white, fontSize: baseStyleGuide.primaryBtnFontSize },
  fares: { marginHorizontal: -defaultPadding },
  row: { flexDirection: 'row', alignItems: 'center', marginHorizontal: defaultPadding - 5 },
  wrappingRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 20 },
  radio: { marginBottom: 0, paddingVertical: 10 },
  assistance: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    margin: 5,
    paddingVertical: 8,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: baseLightTextColorWithOpacity(0.5),
    borderRadius: baseStyleGuide.defaultBorderRadius,
  },
  desktopAssistance: { marginLeft: 0, borderColor: baseStyleGuide.borderColor },
  desktopText: { color: baseStyleGuide.baseDarkTextColor },
  tooltip: { width: 320, padding: 10, backgroundColor: '#333333', color: white, fontSize: smallFontSize },
});
