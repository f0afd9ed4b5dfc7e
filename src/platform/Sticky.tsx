import type { ReactNode } from 'react';
import { View } from 'react-native';

type Props = { children: ReactNode; offsetTop?: number; offsetBottom?: number };

/** Phones have no column beside another one. */
export const Sticky = ({ children }: Props) => <View>{children}</View>;
