/*
 * Opens a modal with one column per tier, side by side in a horizontal scroller, each with its own
 * vertical list of benefit groups. The content comes from the constant `loyaltyBenefitsDetails`,
 * while names of colours and ids are looked up through `getClubStatusInfo`. The member's tier
 * decides which column gets the 'Current Tier' pill and where the scroller stands at first. Which
 * groups are unfolded is remembered by each group alone, so it is lost when the modal is
 * unmounted.
 */
import { useContext, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CustomModal } from '#/components/CustomModal';
import { FoldArrow } from '#/components/FoldArrow';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { CrossCloseIcon, PointAccural, TickIcon } from '#/icons';
import { getClubStatusInfo } from '#/utils/clubTiers';
import { gradient } from '#/utils/gradient';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { useOnOpening } from '#/utils/useOnOpening';
import { type BenefitGroup, loyaltyBenefitsDetails } from '../model/tierBenefits';
import { TierBadge } from '../TierBadge';

/**
 * The width of a column, also used below to work out the gap between two.
 */
const COLUMN_WIDTH = 300;
/**
 * From the left edge of one column to that of the next: 300 of width and 16 of gap. The gap in the
 * styles is derived from the two constants, so the jump to a column stays right when either is
 * changed.
 */
const COLUMN_STEP = 316;

/**
 * A group with `availableFrom` can't be opened: its press is disabled, its icon is faded, and a
 * pill with that text takes the place of the arrow. The benefit texts serve as keys, so they must
 * differ within a group.
 */
function Group({ title, availableFrom, benefits }: BenefitGroup) {
  // Starts closed, and for a disabled group stays so, since the press is the one thing that
  // changes it.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Touchable
        onPress={() => setIsOpen(!isOpen)}
        disabled={Boolean(availableFrom)}
        aria-expanded={isOpen}
        style={styles.group}
      >
        <PointAccural
          width={20}
          height={20}
          viewBox="0 0 13 12.300"
          fill={availableFrom ? faded(0.3) : baseStyleGuide.loyaltyColor}
        />
        <Text style={styles.groupTitle}>{title}</Text>
        {availableFrom ? (
          <Text style={[styles.pill, styles.laterPill]}>{availableFrom}</Text>
        ) : (
          <FoldArrow isOpen={isOpen} />
        )}
      </Touchable>
      {isOpen && (
        <View style={styles.benefits}>
          {benefits.map((benefit) => (
            <View key={benefit} style={styles.benefit}>
              <TickIcon width={10} height={10} />
              <Text style={styles.benefitText}>{benefit}</Text>
            </View>
          ))}
        </View>
      )}
    </>
  );
}

/** What each tier of the club offers, beginning with the member's own. */
export function BenefitsModal({ currentTier, close }: { currentTier?: string; close: () => void }) {
  const { height } = useContext(ScreenDimsContext);
  const columns = useRef<ScrollView>(null);
  // Goes through the same lookup as the colours, so that the raw tier from the wallet is turned
  // into the id that the columns are compared with.
  const ownTier = getClubStatusInfo(currentTier)?.id;
  // Is -1 when no column matches the member's tier; then no pill is shown and the row stays at its
  // start.
  const position = loyaltyBenefitsDetails.findIndex(({ id }) => id === ownTier);

  // Jumps without animation, so the member's column is there from the beginning. For position 2
  // the offset is 2 × 316 = 632; that column starts at 16 + 632, so the row's 16 of padding stays
  // visible at its left. The first column and an unknown tier need no jump.
  useOnOpening(() => {
    if (position > 0) columns.current?.scrollTo({ x: position * COLUMN_STEP, animated: false });
  });

  // Every column gets the same height, the screen's less 200, so a screen of 800 gives 600. This
  // fixed height is what makes the inner list scroll once its groups are unfolded, instead of
  // stretching the column.
  return (
    <CustomModal visible title="Benefits of all tiers" onClose={close}>
      <View style={[baseStyleSheet.modalEnvelop, styles.layer]}>
        <Touchable aria-label="Close" onPress={close} hitSlop={10} style={styles.close}>
          <CrossCloseIcon width={16} height={16} fill={baseStyleGuide.white} />
        </Touchable>
        <ScrollView ref={columns} horizontal style={styles.row} contentContainerStyle={styles.columns}>
          {loyaltyBenefitsDetails.map(({ id, title, groups }) => {
            // The two greys stand in when the lookup knows no colours for a column's id.
            const [start, end] = getClubStatusInfo(id)?.colorsArray ?? ['#ccc', '#999'];
            return (
              <View key={id} style={[styles.column, { height: height - 200 }]}>
                <View style={[styles.head, gradient(start, end)]}>
                  <View style={styles.headWords}>
                    <Text style={styles.label}>Tier Level</Text>
                    <Text style={styles.title}>{title}</Text>
                    {id === ownTier && <Text style={[styles.pill, styles.ownPill]}>Current Tier</Text>}
                  </View>
                  <TierBadge tier={id} size={35} />
                </View>
                <ScrollView>
                  {groups.map((group) => (
                    <Group {...group} key={group.id} />
                  ))}
                </ScrollView>
              </View>
            );
          })}
        </ScrollView>
      </View>
    </CustomModal>
  );
}

const { baseDarkTextColorWithOpacity: faded, semiBoldFontWeight, white } = baseStyleGuide;

/**
 * Spread into both the group's row and its unfolded list, so an open group has a line under each.
 */
const divider = { borderBottomWidth: 1, borderBottomColor: baseStyleGuide.borderColor };

/**
 * The automatic side margins centre the columns when the screen is wider than the whole row.
 * `flexGrow: 0` keeps the scroller as high as its columns, so that `layer` can centre it
 * vertically.
 */
const styles = StyleSheet.create({
  layer: { justifyContent: 'center' },
  close: { alignSelf: 'flex-end', padding: 20 },
  row: { flexGrow: 0 },
  columns: { gap: COLUMN_STEP - COLUMN_WIDTH, paddingHorizontal: 16, marginHorizontal: 'auto' },
  column: { width: COLUMN_WIDTH, borderRadius: 10, overflow: 'hidden', backgroundColor: white },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 96, padding: 16 },
  headWords: { flex: 1, alignItems: 'flex-start', gap: 2 },
  label: { fontSize: 11, color: white },
  title: { fontSize: 20, fontWeight: semiBoldFontWeight, color: white },
  pill: { paddingVertical: 2, paddingHorizontal: 8, borderRadius: 9, overflow: 'hidden', fontSize: 10 },
  ownPill: { marginTop: 4, color: white, backgroundColor: baseStyleGuide.primaryGreen },
  laterPill: { color: faded(0.6), backgroundColor: baseStyleGuide.galleryApproxColor },
  group: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 50,
    paddingHorizontal: 16,
    ...divider,
  },
  groupTitle: { flex: 1, fontSize: 14 },
  benefits: { gap: 16, paddingVertical: 12, paddingHorizontal: 20, ...divider },
  benefit: { flexDirection: 'row', alignItems: 'baseline', gap: 10 },
  benefitText: { flex: 1, fontSize: 12, lineHeight: 17 },
});
