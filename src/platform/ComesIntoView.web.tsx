import type { ComponentPropsWithRef } from 'react';
import { View } from 'react-native';
import { comeIntoView } from './intoView';

/** Holds what opens on a page: that scrolls until all of it shows. */
export const ComesIntoView = (props: ComponentPropsWithRef<typeof View>) => <View {...props} ref={comeIntoView} />;
