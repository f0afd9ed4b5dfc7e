import { Linking, type StyleProp, type ViewStyle } from 'react-native';
import { CButton } from '#/components/CButton';

type Props = { label: string; to: string; style?: StyleProp<ViewStyle> };

/** Opens an address while the app stays where it is. */
export const OutsideButton = ({ label, to, style }: Props) => (
  <CButton actionText={label} onPress={() => void Linking.openURL(to).catch(() => undefined)} customStyles={style} />
);
