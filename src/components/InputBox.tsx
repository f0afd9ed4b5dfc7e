import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';

type Props = Pick<PressableProps, 'onPress' | 'testID'> & { style?: StyleProp<ViewStyle>; children: ReactNode };

/** Holds an input. It can be pressed all over, but the keyboard and screen readers go to the input itself. */
export function InputBox({ onPress, ...box }: Props) {
  if (!onPress) return <View {...box} />;
  return <Pressable {...box} onPress={onPress} role="none" accessible={false} tabIndex={-1} />;
}
