/*
 * Shows a titled section that folds open and shut under the control of its parent, which owns
 * `isOpen` and changes it in `toggle`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FoldArrow } from '#/components/FoldArrow';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';

/** Without `toggle` the heading is all there is. */
type Props = { title: string; isOpen: boolean; toggle?: () => void; children: ReactNode };

/**
 * Without `toggle`, `isOpen` has no effect: the heading is disabled, has no arrow and announces no
 * expanded state. The children are mounted only while open, so any state they hold themselves is
 * lost on folding.
 */
export const InfantRow = ({ title, isOpen, toggle, children }: Props) => (
  <View style={styles.infant}>
    <Touchable onPress={toggle} disabled={!toggle} aria-expanded={toggle && isOpen} style={styles.head}>
      <Text style={baseStyleSheet.sectionTitle}>{title}</Text>
      {toggle && <FoldArrow isOpen={isOpen} />}
    </Touchable>
    {toggle && isOpen && <View style={styles.form}>{children}</View>}
  </View>
);

const styles = StyleSheet.create({
  infant: { backgroundColor: baseStyleGuide.white },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: baseStyleGuide.defaultPadding,
  },
  form: { padding: baseStyleGuide.defaultPadding, paddingTop: 0 },
});
