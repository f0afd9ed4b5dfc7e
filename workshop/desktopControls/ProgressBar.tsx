/*
 * Draws a horizontal strip of numbered steps for a task that spans several pages. The active path
 * picks the current step, and the others are sorted into done or to come by comparing ids with it.
 * Done steps show a tick, the rest their number. Caller styles are layered over the built-in ones
 * piece by piece.
 */
import { StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '#/components/Text';
import { TickIcon } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';

/**
 * The id does three jobs: it is the React key, the number in the disc and the measure of progress.
 * It must therefore be unique as well as rising.
 */
interface Step {
  /** Rises in the order of the list. */
  readonly id: number;
  readonly label: string;
  /** Where this step is the current one. */
  readonly uri: string | readonly string[];
}

/**
 * `crWrapper` goes to every step but the first, like the separator line. The `inactive` pieces
 * apply to steps still to come; a finished step gets neither the active nor the inactive ones.
 */
type PieceStyles = {
  readonly [Piece in
    | 'container'
    | 'wrapper'
    | 'crWrapper'
    | 'itemSeparatorStyle'
    | 'itemIdWrapper'
    | 'activeItemIdWrapper'
    | 'inactiveItemIdWrapper']?: ViewStyle;
} & { readonly [Piece in 'itemId' | 'itemLabel' | 'inactiveItemLabel']?: TextStyle };

type Props = {
  activePath: string;
  listItems: {
    readonly data: readonly Step[];
    readonly styles?: PieceStyles & {
      /** The width of the lines between the steps, by content width. */
      readonly itemSeparator?: Readonly<Record<number, number>>;
      readonly tickIcon?: { readonly width: number; readonly height: number; readonly color: string };
    };
  };
  maxWidth: number;
};

/**
 * A string is compared whole. Calling `includes` on it would match parts, so that "/book/pay"
 * would count for the path "/book".
 */
const isAt = ({ uri }: Step, path: string) => (typeof uri === 'string' ? uri === path : uri.includes(path));

/** The steps of a task on several pages: done, current and to come. */
export function ProgressBar({ activePath, listItems: { data, styles: own = {} }, maxWidth }: Props) {
  // If two steps claim the same path, the earlier one is current.
  const current = data.find((step) => isAt(step, activePath));
  // On a path that belongs to no step the whole strip disappears.
  if (!current) return null;
  // Replaced as a whole, not merged, which is why the type asks for all three tick values
  // together.
  const tick = own.tickIcon ?? { width: 13, height: 9, color: baseStyleGuide.primaryColor };

  return (
    <View style={[styles.strip, own.container]}>
      <View role="list" style={[styles.steps, { maxWidth }, own.wrapper]}>
        {data.map(({ id, label }, index) => {
          // With ids 1, 2, 3 and the current id 2, step 1 gets the tick, 2 the ringed disc and 3
          // the faded one. The line before a step fades with that step, so the line leading to 2
          // stays solid.
          const isToCome = id > current.id;
          const isCurrent = id === current.id;
          return (
            <View
              key={id}
              role="listitem"
              aria-current={isCurrent ? 'step' : undefined}
              style={[styles.step, index > 0 && own.crWrapper]}
            >
              {index > 0 && (
                <View
                  style={[
                    styles.separator,
                    isToCome && styles.separatorToCome,
                    own.itemSeparatorStyle,
                    { width: own.itemSeparator?.[maxWidth] },
                  ]}
                />
              )}
              <View
                style={[
                  styles.disc,
                  isCurrent && styles.currentDisc,
                  isToCome && styles.discToCome,
                  own.itemIdWrapper,
                  isCurrent && own.activeItemIdWrapper,
                  isToCome && own.inactiveItemIdWrapper,
                ]}
              >
                {id < current.id ? (
                  <TickIcon width={tick.width} height={tick.height} fill={tick.color} />
                ) : (
                  <Text style={[styles.number, own.itemId]}>{id}</Text>
                )}
              </View>
              <Text style={[styles.label, own.itemLabel, isToCome && [styles.labelToCome, own.inactiveItemLabel]]}>
                {label}
              </Text>
            </View>
          );
        })}
      </View>
    </View>
  );
}

const { baseLightTextColor, baseLightTextColorWithOpacity, primaryColor, semiBoldFontWeight } = baseStyleGuide;

/**
 * The ring of the current disc is a box shadow, which takes no layout room, so the steps don't
 * shift as progress moves on.
 */
const styles = StyleSheet.create({
  strip: { width: '100%', paddingVertical: 10, backgroundColor: primaryColor },
  steps: { flexDirection: 'row', justifyContent: 'center', width: '100%', alignSelf: 'center' },
  step: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  separator: { height: 1, marginHorizontal: 10, backgroundColor: baseLightTextColor },
  separatorToCome: { opacity: 0.3 },
  disc: {
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: baseLightTextColor,
  },
  currentDisc: { boxShadow: '0 0 0 4px #e18588' },
  discToCome: { backgroundColor: baseLightTextColorWithOpacity(0.2) },
  number: { color: primaryColor, fontSize: baseStyleGuide.smallFontSize },
  label: { color: baseLightTextColor, fontWeight: semiBoldFontWeight },
  labelToCome: { opacity: 0.7, fontWeight: baseStyleGuide.normalFontWeight },
});
