import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { baseStyleGuide } from '#/utils/styleGuide';
import { Touchable, type TouchableProps } from './Touchable';

type Props = {
  index: number;
  /** Which rows are open, by index. */
  expanded?: Readonly<Record<number, boolean>>;
  /** Shows the body of a closed row too. */
  expandCurrentItem?: boolean;
  onExpanded: (index: number) => void;
  renderHeaderContent: () => ReactNode;
  renderSubHeaderView: () => ReactNode;
  renderExpandedSubHeaderView: () => ReactNode;
  renderSecondaryHeader?: () => ReactNode;
  hideSecondaryHeaderOnExpansion?: boolean;
  renderContentView: () => ReactNode;
  /** Only the sub-header can be pressed. */
  isMobileAddons?: boolean;
  buttonProps?: TouchableProps;
  containerStyle?: StyleProp<ViewStyle>;
  cellHeaderViewStyle?: StyleProp<ViewStyle>;
  headerViewStyle?: StyleProp<ViewStyle>;
  separatorViewStyle?: StyleProp<ViewStyle>;
  contentViewStyle?: StyleProp<ViewStyle>;
};

/** One row of an accordion: a header that opens and closes a body. */
export function ExpandableList({ index, expanded, isMobileAddons, ...props }: Props) {
  const isOpen = expanded?.[index] === true;
  const showsSecondaryHeader = !props.hideSecondaryHeaderOnExpansion || (expanded !== undefined && !isOpen);

  const pressArea = (children: ReactNode) => (
    <Touchable
      aria-expanded={isOpen}
      {...props.buttonProps}
      onPress={() => props.onExpanded(index)}
      style={props.headerViewStyle}
    >
      {children}
    </Touchable>
  );
  const subHeader = isOpen ? props.renderExpandedSubHeaderView() : props.renderSubHeaderView();
  const header = (
    <>
      <View style={[styles.headerLine, props.cellHeaderViewStyle]}>
        {props.renderHeaderContent()}
        {isMobileAddons ? pressArea(subHeader) : subHeader}
      </View>
      {showsSecondaryHeader && props.renderSecondaryHeader?.()}
      {isOpen && <View style={[styles.separator, props.separatorViewStyle]} />}
    </>
  );

  return (
    <View style={[styles.row, props.containerStyle]}>
      {isMobileAddons ? header : pressArea(header)}
      <View style={props.contentViewStyle}>{(isOpen || props.expandCurrentItem) && props.renderContentView()}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginBottom: 10 },
  headerLine: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  separator: { height: 1, backgroundColor: baseStyleGuide.altoApproxColor },
});
