import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import type { IconComponent } from '#/icons/CreateIcon';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { settings } from '#/utils/settings';
import { baseStyleGuide } from '#/utils/styleGuide';
import { OutsideButton } from './OutsideButton';
import { CargoPicture, CharterPicture } from './pictures/charterPictures';
import { Section, SectionTitle } from './Section';

type Props = { title: string; headline: string; text: string; link: string; Picture: IconComponent };

function Block({ title, headline, text, link, Picture }: Props) {
  const { isDesktop } = useContext(ScreenDimsContext);
  return (
    <View style={[styles.block, isDesktop && styles.desktopBlock]}>
      <SectionTitle title={title} />
      <View style={styles.picture}>
        <Picture width="100%" height="100%" />
      </View>
      <Text style={styles.headline}>{headline}</Text>
      <Text style={styles.text}>{text}</Text>
      <OutsideButton label="Book Now!" to={link} style={isDesktop && styles.desktopButton} />
    </View>
  );
}

export function CharterHomeSec() {
  const { isDesktop } = useContext(ScreenDimsContext);
  return (
    <Section>
      <View style={isDesktop ? styles.columns : styles.stack}>
        <Block
          title="Cargo"
          headline="Small, Medium, Large & X-Large"
          text="Get your cargo shipped from one place to another at a convenient and cost-effective manner."
          link={settings.cargoUrl}
          Picture={CargoPicture}
        />
        <Block
          title="Charter"
          headline="Your private space in the sky"
          text="Now book a private charter for small groups or big."
          link={`${settings.staticPagesUrl}/CharterLanding.aspx`}
          Picture={CharterPicture}
        />
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: 20 },
  stack: { gap: 28 },
  block: { gap: 10 },
  desktopBlock: { flex: 1 },
  picture: { aspectRatio: 356 / 150, borderRadius: baseStyleGuide.borderRadiusLarge, overflow: 'hidden' },
  headline: {
    color: baseStyleGuide.darkGrey,
    fontSize: baseStyleGuide.pseudoMediumFontSize,
    fontWeight: baseStyleGuide.semiBoldFontWeight,
  },
  text: { color: baseStyleGuide.darkGrey, fontSize: baseStyleGuide.regularFontSize, lineHeight: 18 },
  desktopButton: { width: 150, marginTop: 'auto' },
});
