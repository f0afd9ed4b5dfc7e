/*
 * Draws the list of priorities as a strip of small pictures with titles, which wraps where the
 * width runs out.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '#/components/Image';
import { Text } from '#/components/Text';
import { baseStyleSheet } from '#/utils/styleGuide';
import { priorities } from './cards';

/**
 * The plus stands before each entry except the first, so three entries get two signs. Sign and
 * entry share a Fragment that carries the key, which means the titles must differ.
 */
export const Priorities = () => (
  <View style={styles.strip}>
    {priorities.map(({ title, icon }, index) => (
      <Fragment key={title}>
        {index > 0 && <Text style={styles.text}>+</Text>}
        <View style={styles.priority}>
          <Image source={{ uri: icon }} style={styles.icon} alt="" />
          <Text style={styles.text}>{title}</Text>
        </View>
      </Fragment>
    ))}
  </View>
);

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4, marginVertical: 4 },
  priority: { alignItems: 'center', gap: 2, width: 52 },
  icon: { width: 25, height: 25 },
  text: { ...baseStyleSheet.extraSmallBlackNormalFonts, textAlign: 'center' },
});
