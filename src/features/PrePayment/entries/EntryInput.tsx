import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { bareInput } from '#/components/bareInput';
import { TextInput } from '#/components/TextInput';
import { baseStyleGuide } from '#/utils/styleGuide';

/** Fills an `EntryLine`: numbers and codes, which no device should complete or correct. */
export const EntryInput = ({ style, ...props }: ComponentProps<typeof TextInput>) => (
  <TextInput
    autoCorrect={false}
    autoComplete="off"
    placeholderTextColor={baseStyleGuide.boulderApproxColor}
    {...props}
    style={[styles.input, style]}
  />
);

const styles = StyleSheet.create({
  input: { ...bareInput, padding: 0, fontSize: baseStyleGuide.pseudoMediumFontSize },
});
