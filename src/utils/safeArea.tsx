/*
 * Draws a gradient behind the status bar area, by default between two colours of the base style
 * guide. On Android it renders nothing, so callers must cope with null.
 */
import { Platform, View } from 'react-native';
import { StatusBarArea } from '#/platform/StatusBarArea';
import { gradient } from './gradient';
import { baseStyleGuide } from './styleGuide';

/** Android's status bar is coloured by the app shell. */
function renderSafeAreaView(
  startColor: string = baseStyleGuide.primaryColor,
  endColor: string = baseStyleGuide.primaryColorFirstShade,
) {
  if (Platform.OS === 'android') return null;
  return (
    <View style={gradient(startColor, endColor)}>
      <StatusBarArea />
    </View>
  );
}

export const safeArea = { renderSafeAreaView };
