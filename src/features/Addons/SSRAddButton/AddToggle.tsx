/*
 * Renders a switch in two parts, a text and a sign beside it, for an item that is either taken or
 * not. It keeps no state: the caller's active flag decides the text, the sign and the colour
 * behind the sign, and a press only calls onToggle. The isFramed flag picks one of two looks, the
 * shared frame with drawn icons or a smaller button with an outlined text and typed signs.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { Add, Remove } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';
import { disabledFrame, frame } from './frame';
import { ssrAddButtonTexts, type ToggleProps } from './props';

type Props = ToggleProps & { disabled?: boolean; isFramed?: boolean; testID?: string };

/**
 * The sign takes the colour that stands out from its box: white on primaryBtnBg while active,
 * primaryBtnBg on selectedColor otherwise.
 */
function Sign({ active, isFramed }: Pick<Props, 'active' | 'isFramed'>) {
  const color = active ? baseStyleGuide.white : baseStyleGuide.primaryBtnBg;
  if (!isFramed) return <Text style={[styles.sign, { color }]}>{active ? ' - ' : ' + '}</Text>;
  return active ? <Remove width={12} height={2} fill={color} /> : <Add width={12} height={12} fill={color} />;
}

/** Adds an item that is either taken or not. */
export function AddToggle({ active = false, onToggle, disabled, isFramed, testID }: Props) {
  // Just one of the two looks is used. Disabling fades this one as a whole, while the framed one
  // changes its background and cursor.
  const phoneLook = [styles.button, disabled && styles.faded];
  const framedLook = [frame, disabled && disabledFrame];

  return (
    <Touchable
      aria-pressed={active}
      onPress={() => onToggle?.()}
      disabled={disabled}
      testID={testID}
      style={isFramed ? framedLook : phoneLook}
    >
      <View style={[styles.text, !isFramed && styles.outline]}>
        <Text style={styles.label}>{active ? ssrAddButtonTexts.added : ssrAddButtonTexts.add}</Text>
      </View>
      <View style={[styles.signBox, active && styles.activeSignBox]}>
        <Sign active={active} isFramed={isFramed} />
      </View>
    </Touchable>
  );
}

const { primaryBtnBg, secondaryColor, selectedColor, smallFontSize } = baseStyleGuide;

const styles = StyleSheet.create({
  button: { flexDirection: 'row', width: 80, height: 30 },
  faded: { opacity: 0.4 },
  text: { flex: 2, alignItems: 'center', justifyContent: 'center' },
  outline: { borderWidth: 1, borderRightWidth: 0, borderColor: secondaryColor },
  label: { color: secondaryColor, fontSize: smallFontSize },
  signBox: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: selectedColor },
  activeSignBox: { backgroundColor: primaryBtnBg },
  sign: { fontSize: 22, lineHeight: 26 },
});
