/*
 * Draws an item of a radio list in one of three forms and reports presses on it. The form is
 * chosen once from the props and the window, and then picks the face, the box and the look of the
 * active box. Faces draw what is inside; the box around them carries the border, the background
 * and, if there is a handler, the press. The choice itself lives with the caller, who passes
 * `isActive`.
 */
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Image } from '#/components/Image';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { RadioOff, RadioOn } from '#/icons';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { baseStyleGuide } from '#/utils/styleGuide';

type RadioItem = {
  readonly id: string | number;
  readonly label?: string;
  /** A picture's address; the item is a tile with that picture. */
  readonly logo?: string;
  readonly testID?: string;
};

type Props<Item extends RadioItem> = {
  item: Item;
  isActive?: boolean;
  disabled?: boolean;
  /**
   * Gets the whole item back, in the caller's own type. Without it the item is for show and can't
   * be pressed.
   */
  onItemClick?: (item: Item) => void;
  /** Is drawn as a chip on a phone. */
  specialCategoryButton?: boolean;
  extStyles?: {
    readonly itemWrapper?: StyleProp<ViewStyle>;
    readonly itemLabelcolor?: string;
  };
  testID?: string;
};

/**
 * Faces don't get the handler: the press belongs to the box around them.
 */
type FaceProps = Omit<Props<RadioItem>, 'onItemClick'>;

/**
 * The grey of a disabled row wins over `itemLabelcolor`; with neither, the text keeps its default
 * colour.
 */
function Row({ item, isActive, disabled, extStyles }: FaceProps) {
  const Radio = isActive ? RadioOn : RadioOff;
  const color = disabled ? baseStyleGuide.silverApproxColor : extStyles?.itemLabelcolor;
  return (
    <>
      <Radio width={18} height={18} />
      {item.label ? <Text style={[styles.label, color && { color }]}>{item.label}</Text> : null}
    </>
  );
}

/**
 * Doesn't look at `isActive` or `disabled`: the ring of an active tile comes from its box.
 */
function Tile({ item }: FaceProps) {
  return <Image source={{ uri: item.logo }} resizeMode="contain" style={styles.logo} alt={item.label} />;
}

/**
 * The active style comes last, so a chip that is both disabled and active has white text.
 */
function Chip({ item, isActive, disabled }: FaceProps) {
  return (
    <Text style={[styles.chipText, disabled && styles.disabledChipText, isActive && styles.activeChipText]}>
      {item.label}
    </Text>
  );
}

/**
 * `boxes` and `activeBoxes` are read with the same keys: a new form needs an entry in all three.
 */
const faces = { row: Row, tile: Tile, chip: Chip };

/** One item of a radio list: a row, a tile with a logo or a chip. */
export function RadioBase<Item extends RadioItem>({ onItemClick, ...props }: Props<Item>) {
  const { item, isActive = false } = props;
  const { isDesktop } = useContext(ScreenDimsContext);
  // The first match wins. An item with a logo and `specialCategoryButton` is a chip on a phone and
  // a tile on a desktop; without the logo it is a row there. An empty `logo` counts as none.
  const form = (props.specialCategoryButton && !isDesktop && 'chip') || (item.logo && 'tile') || 'row';
  const Face = faces[form];
  // Shared by both branches below. `itemWrapper` comes last and can override even the active look;
  // the item's own `testID` goes before that of the props.
  const box = {
    style: [boxes[form], isActive && activeBoxes[form], props.extStyles?.itemWrapper],
    testID: item.testID ?? props.testID,
  };

  // A plain view has no radio role, so screen readers don't offer a choice that does nothing.
  if (!onItemClick) {
    return (
      <View {...box}>
        <Face {...props} />
      </View>
    );
  }
  return (
    <Touchable
      {...box}
      role="radio"
      aria-checked={isActive}
      aria-label={item.label}
      onPress={() => onItemClick(item)}
      disabled={props.disabled}
    >
      <Face {...props} />
    </Touchable>
  );
}

const { baseDarkTextColorWithOpacity, pseudoMediumFontSize, secondaryColor, white } = baseStyleGuide;
/**
 * The style sheets below read these while the module loads, so they must stand before them.
 */
const [lightShade, darkShade] = [baseDarkTextColorWithOpacity(0.1), baseDarkTextColorWithOpacity(0.3)];

const boxes = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 20 },
  tile: {
    width: '17%',
    alignItems: 'center',
    padding: 10,
    marginHorizontal: 10,
    marginBottom: 20,
    borderWidth: 1,
    borderColor: baseStyleGuide.altoApproxColor,
    borderRadius: 5,
    backgroundColor: white,
    boxShadow: `1px 2px 6px ${baseDarkTextColorWithOpacity(0.4)}`,
  },
  chip: {
    padding: 8,
    margin: 5,
    borderWidth: 1,
    borderColor: lightShade,
    borderRadius: baseStyleGuide.defaultBorderRadius,
    backgroundColor: lightShade,
  },
});

/**
 * A row needs no style here, as its icon shows the choice. The tile's ring is a shadow, which
 * takes no room, so its neighbours don't move.
 */
const activeBoxes = StyleSheet.create({
  row: {},
  tile: { borderColor: secondaryColor, boxShadow: `0 0 0 2px ${secondaryColor}` },
  chip: { borderColor: white, backgroundColor: darkShade },
});

const styles = StyleSheet.create({
  label: { fontSize: pseudoMediumFontSize, textTransform: 'capitalize' },
  logo: { width: 76, height: 50, maxWidth: '100%' },
  chipText: { color: white, fontSize: pseudoMediumFontSize },
  disabledChipText: { color: '#af9b9b' },
  activeChipText: { color: white, fontWeight: baseStyleGuide.boldFontWeight },
});
