import type { ReactNode } from 'react';
import { View } from 'react-native';

type Props = { color: string; children?: ReactNode };

/** A thin diagonal stroke behind what it holds. */
export const DiagonalLineThrough = ({ color, children }: Props) => (
  <View
    style={{
      backgroundImage: `linear-gradient(to bottom right, transparent 47%, ${color} 48%, ${color} 52%, transparent 53%)`,
    }}
  >
    {children}
  </View>
);
