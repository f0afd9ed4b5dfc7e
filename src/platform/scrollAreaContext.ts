import { createContext } from 'react';
import type { View } from 'react-native';

/** Scrolls the area around a view until all of it shows. */
export const ScrollAreaContext = createContext<(view: View | null) => void>(() => undefined);
