import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Centred } from '#/components/Centred';
import { Text } from '#/components/Text';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';

type TitleProps = { title: string; isCentred?: boolean };

export function SectionTitle({ title, isCentred }: TitleProps) {
  const { isDesktop } = useContext(ScreenDimsContext);
  return (
    <Text
      role="heading"
      aria-level={2}
      style={[styles.title, isDesktop && styles.desktopTitle, isCentred && styles.centredTitle]}
    >
      {title}
    </Text>
  );
}

/** Heads what informs, where `SectionTitle` advertises. */
export const PlainTitle = ({ title }: { title: string }) => (
  <Text role="heading" aria-level={2} style={baseStyleSheet.sectionTitle}>
    {title}
  </Text>
);

type SectionProps = Partial<TitleProps> & { children: ReactNode };

export const Section = ({ title, isCentred, children }: SectionProps) => (
  <View style={styles.section}>
    <Centred style={styles.content}>
      {title && <SectionTitle title={title} isCentred={isCentred} />}
      {children}
    </Centred>
  </View>
);

/** Leaves a part of the next card in sight. */
export const useCardWidth = (rest: number) => Math.min(useContext(ScreenDimsContext).width, 500) - rest;

const padding = baseStyleGuide.defaultPadding;

const styles = StyleSheet.create({
  section: { marginBottom: 8, backgroundColor: baseStyleGuide.white },
  content: { gap: 12, padding },
  title: {
    color: baseStyleGuide.primaryColor,
    fontSize: baseStyleGuide.largeFontSize,
    fontWeight: baseStyleGuide.boldFontWeight,
  },
  desktopTitle: { fontSize: baseStyleGuide.extraLargeFontSize },
  centredTitle: { textAlign: 'center' },
});
