import { View } from 'react-native';
import type { OutsideAlerterProps } from './outsideAlerterProps';

/** On phones, what opens is closed by its own trigger or by a choice. */
export function OutsideAlerter({ children, wrapperStyles, testID }: OutsideAlerterProps) {
  return (
    <View style={wrapperStyles} testID={testID}>
      {children}
    </View>
  );
}
