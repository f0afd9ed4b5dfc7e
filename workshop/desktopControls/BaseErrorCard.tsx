/*
 * Draws a centred error block of a picture, a heading, a subtitle and one button. It keeps no
 * state: the texts, styles and press handler all come from the caller. The button is the shared
 * `CTA` in its default look, and the action styles are handed on to its box and label.
 */
import type { ReactNode } from 'react';
import {
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Image } from '#/components/Image';
import { Text } from '#/components/Text';
import { baseStyleGuide } from '#/utils/styleGuide';
import { CTA } from './CTA';

type Props = {
  /** Wins over `imageSource`. */
  imageComponent?: ReactNode;
  /**
   * Ignored when `imageComponent` is anything but null or undefined; with neither of the two, the
   * block starts at the heading.
   */
  imageSource?: ImageSourcePropType;
  title: string;
  /** The special fare that the title speaks of. */
  searchSpecialCode?: string;
  subTitle: string;
  actionText: string;
  onActionPress: () => void;
  containerStyles?: StyleProp<ViewStyle>;
  actionButtonStyles?: StyleProp<ViewStyle>;
  actionTextStyles?: StyleProp<TextStyle>;
};

/**
 * A title of "No seats on the" with the code "SALE" reads "No seats on the SALE fare."; without a
 * code, or with an empty one, the title stands alone. The code is also the heading's key, so a
 * changed code mounts a new heading instead of updating the old one.
 */
export function BaseErrorCard({ title, searchSpecialCode, subTitle, imageSource, ...props }: Props) {
  return (
    <View style={[styles.card, props.containerStyles]}>
      {props.imageComponent ?? (imageSource && <Image source={imageSource} style={styles.picture} />)}
      <Text key={searchSpecialCode} role="heading" aria-level={2} style={styles.title}>
        {title}
        {searchSpecialCode ? (
          <>
            {' '}
            <Text style={styles.code}>{searchSpecialCode}</Text> fare.
          </>
        ) : null}
      </Text>
      <Text style={styles.subTitle}>{subTitle}</Text>
      <CTA
        label={props.actionText}
        onClickHandler={props.onActionPress}
        extStyles={{ container: props.actionButtonStyles, labelFont: props.actionTextStyles }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', justifyContent: 'center', padding: 25 },
  picture: { width: 160, height: 120 },
  title: {
    marginTop: 25,
    marginBottom: 10,
    fontSize: 24,
    fontWeight: baseStyleGuide.semiBoldFontWeight,
    textAlign: 'center',
  },
  code: { fontStyle: 'italic' },
  subTitle: {
    marginBottom: 40,
    color: baseStyleGuide.boulderApproxColor,
    fontSize: baseStyleGuide.pseudoMediumFontSize,
    textAlign: 'center',
  },
});
