/*
 * Draws one infant's heading and, beneath it, a form that folds away. The parent owns `isOpen`,
 * and a press merely calls `toggle`. A closed form is unmounted, so entries that must outlast
 * folding belong in the parent. Without `toggle` the children stay hidden even if `isOpen` is
 * true, and `aria-expanded` is undefined, since nothing can expand.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { RightChevron } from '#/icons';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';

/** Without `toggle` the heading is all there is. */
type Props = { title: string; isOpen: boolean; toggle?: () => void; children: ReactNode };

export const InfantRow = ({ title, isOpen, toggle, children }: Props) => (
  <View style={styles.infant}>
    <Touchable onPress={toggle} disabled={!toggle} aria-expanded={toggle && isOpen} style={styles.head}>
      <Text style={baseStyleSheet.sectionTitle}>{title}</Text>
      {toggle && (
        <View style={isOpen ? styles.up : styles.down}>
          <RightChevron width={7} height={12} fill={baseStyleGuide.boulderApproxColor} />
        </View>
      )}
    </Touchable>
    {toggle && isOpen && <View style={styles.form}>{children}</View>}
  </View>
);

/**
 * The chevron points right by itself: 90 degrees turns it down for a closed row, -90 up for an
 * open one.
 */
const styles = StyleSheet.create({
  infant: { backgroundColor: baseStyleGuide.white },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: baseStyleGuide.defaultPadding,
  },
  up: { transform: [{ rotate: '-90deg' }] },
  down: { transform: [{ rotate: '90deg' }] },
  form: { padding: baseStyleGuide.defaultPadding, paddingTop: 0 },
});
