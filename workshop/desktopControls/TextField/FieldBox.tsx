/*
 * Lays out the shared frame of a text field: a label row, a bordered box around the control and a
 * message below. The control comes in as `children`, and focus is told from outside, so this
 * component has no state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldMessage } from '#/components/FieldMessage';
import { lockedBox } from '#/components/lockedBox';
import { notAllowedCursor } from '#/components/notAllowedCursor';
import { Text } from '#/components/Text';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import type { FieldProps } from './fieldProps';

/**
 * `messageId` must be the id that the control refers to in `aria-describedby`, or the message
 * isn't tied to it.
 */
type Props = FieldProps & { isFocused: boolean; messageId: string; children: ReactNode };

/** What every text field has around its control: label, box and message. */
export function FieldBox({ label, isFocused, messageId, errorMsg = '', extStyles, children, ...props }: Props) {
  return (
    <View style={extStyles?.root}>
      {label || props.labelSuffixComponent ? (
        <View style={styles.labelRow}>
          <Text style={[styles.label, extStyles?.label]}>{label}</Text>
          {props.labelSuffixComponent}
        </View>
      ) : null}
      <View
        style={[
          styles.box,
          isFocused ? [styles.focusedBox, extStyles?.focusedContainer] : extStyles?.container,
          errorMsg.trim() !== '' && styles.wrongBox,
          props.disabled && [lockedBox, notAllowedCursor],
        ]}
      >
        {props.prefixComponent}
        {children}
        {props.suffixComponent}
      </View>
      <FieldMessage id={messageId} message={errorMsg} style={extStyles?.errorMsg} />
    </View>
  );
}

/**
 * The order in which the box uses these decides its border: the error colour follows the focus
 * colour, so a focused field with an error is red. A message of blanks alone doesn't count as an
 * error there. While focused, the caller's `focusedContainer` stands in for `container`; the two
 * are not combined.
 */
const styles = StyleSheet.create({
  labelRow: { flexDirection: 'row', alignItems: 'center', marginBottom: 12 },
  label: { fontSize: baseStyleGuide.primaryBtnFontSize },
  box: {
    ...baseStyleSheet.fullBorder,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: baseStyleGuide.defaultBorderRadius,
    backgroundColor: baseStyleGuide.white,
  },
  focusedBox: { borderColor: baseStyleGuide.primaryOrange },
  wrongBox: { borderColor: baseStyleGuide.guardsmanRedApproxColor },
});
