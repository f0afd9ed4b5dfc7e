/*
 * Draws a card that is one large button. A press dispatches the action that the card's `enter`
 * makes, if it has one, and then pushes the address of the add-on's screen.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Image } from '#/components/Image';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { RightChveron } from '#/icons';
import { navigation } from '#/platform/navigation';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { useAddonsRoad } from '../AddonsContext';
import type { AddonScreenCard } from './cards';

/** Leads to the screen of an add-on. */
export function ScreenCard({ path, title, description, icon, enter }: AddonScreenCard) {
  const dispatch = useDispatch();
  const { listPath } = useAddonsRoad();
  const open = () => {
    // Goes before the push, so that the action has been handed to the store by the time the
    // navigation starts.
    if (enter) dispatch(enter());
    // `path` is only the last part of the address: if `listPath` were `/addons`, the path
    // `seatmap` would lead to `/addons/seatmap`.
    navigation.push(`${listPath}/${path}`);
  };

  return (
    <Touchable onPress={open} testID={`addon-${path}`} style={styles.card}>
      <Image source={{ uri: icon }} style={styles.icon} alt="" />
      <View style={styles.words}>
        <Text style={baseStyleSheet.regularBlackSemiBoldFonts}>{title}</Text>
        <Text style={baseStyleSheet.smallHalfOpaqueBlackNormalFonts}>{description}</Text>
      </View>
      <RightChveron width={8} height={14} fill={baseStyleGuide.primaryColor} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: baseStyleGuide.defaultPadding,
    backgroundColor: baseStyleGuide.white,
  },
  icon: { width: 32, height: 32 },
  words: { flex: 1, gap: 2 },
});
