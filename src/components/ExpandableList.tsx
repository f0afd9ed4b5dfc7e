/*
 * Draws a row whose open state belongs to the parent. A press on the header only reports the row's
 * index through `onExpanded`; the row opens or closes once the parent passes a changed `expanded`.
 * The caller supplies the contents as render functions, and this code decides which of them run.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { baseStyleGuide } from '#/utils/styleGuide';
import { Touchable } from './Touchable';

type Props = {
  index: number;
  /** Which rows are open, by index. */
  expanded?: Readonly<Record<number, boolean>>;
  onExpanded: (index: number) => void;
  renderHeaderContent: () => ReactNode;
  renderSubHeaderView: () => ReactNode;
  renderExpandedSubHeaderView: () => ReactNode;
  renderSecondaryHeader?: () => ReactNode;
  hideSecondaryHeaderOnExpansion?: boolean;
  /**
   * Called only while the row is open, so closing it unmounts the body and loses any state held
   * there.
   */
  renderContentView: () => ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  headerViewStyle?: StyleProp<ViewStyle>;
  separatorViewStyle?: StyleProp<ViewStyle>;
};

/** One row of an accordion: a header that opens and closes a body. */
export function ExpandableList({ index, expanded, ...props }: Props) {
  // A missing map or a missing index counts as closed.
  const isOpen = expanded?.[index] === true;
  // With the hiding flag and `{ 2: true }`, row 2 drops its secondary header and row 1 keeps it.
  // With the flag but no map at all, no row shows one.
  const showsSecondaryHeader = !props.hideSecondaryHeaderOnExpansion || (expanded !== undefined && !isOpen);

  return (
    <View style={[styles.row, props.containerStyle]}>
      <Touchable aria-expanded={isOpen} onPress={() => props.onExpanded(index)} style={props.headerViewStyle}>
        <View style={styles.headerLine}>
          {props.renderHeaderContent()}
          {isOpen ? props.renderExpandedSubHeaderView() : props.renderSubHeaderView()}
        </View>
        {showsSecondaryHeader && props.renderSecondaryHeader?.()}
        {isOpen && <View style={[styles.separator, props.separatorViewStyle]} />}
      </Touchable>
      {isOpen && props.renderContentView()}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginBottom: 10 },
  headerLine: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  separator: { height: 1, backgroundColor: baseStyleGuide.altoApproxColor },
});
