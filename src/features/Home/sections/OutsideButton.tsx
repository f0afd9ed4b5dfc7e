import { Linking, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { CTA } from '#/components/CTA';
import { baseStyleGuide } from '#/utils/styleGuide';

type Props = { label: string; to: string; style?: StyleProp<ViewStyle> };

/** Opens an address while the app stays where it is. */
export const OutsideButton = ({ label, to, style }: Props) => (
  <CTA
    label={label}
    onClickHandler={() => void Linking.openURL(to).catch(() => undefined)}
    extStyles={{ container: style, labelFont: styles.label }}
  />
);

const styles = StyleSheet.create({ label: { fontSize: baseStyleGuide.pseudoMediumFontSize } });
