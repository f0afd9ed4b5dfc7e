import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '#/components/Image';
import { Strip } from '#/components/Strip';
import { Text } from '#/components/Text';
import type { HomeDeal } from '#/types/home';
import { MetaInfoContext } from '#/utils/appContexts';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { settings } from '#/utils/settings';
import { baseStyleGuide } from '#/utils/styleGuide';
import { OutsideButton } from './OutsideButton';
import { Section, useCardWidth } from './Section';

function Deal({ title, upto, promoOffer, icons, promoCode, validTill }: HomeDeal) {
  const { isDesktop } = useContext(ScreenDimsContext);
  const width = useCardWidth(50);
  return (
    <View style={[styles.card, isDesktop ? styles.desktopCard : { width }]}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.upto}>{upto}</Text>
      <View style={styles.offerRow}>
        <Text style={[styles.offer, isDesktop && styles.desktopOffer]}>{promoOffer}</Text>
        <Image source={{ uri: icons }} style={styles.picture} resizeMode="contain" />
      </View>
      <Text style={styles.code}>{promoCode}</Text>
      {validTill && <Text style={styles.validity}>{`Valid till:${validTill}`}</Text>}
    </View>
  );
}

export function DealsPromotions() {
  const { DealsHomeOptions = [] } = useContext(MetaInfoContext);
  const { isDesktop } = useContext(ScreenDimsContext);
  const thisLayout = isDesktop ? '1' : '2';
  const cards = DealsHomeOptions.filter(({ isView }) => isView === thisLayout || isView === '3').map((deal) => (
    <Deal key={deal.title + deal.promoCode} {...deal} />
  ));

  return (
    <Section title="Irresistible Deals">
      {isDesktop ? <View style={styles.row}>{cards}</View> : <Strip tabIndex={0}>{cards}</Strip>}
      <OutsideButton
        label="Explore More"
        to={`${settings.staticPagesUrl}/Offers.aspx`}
        style={isDesktop && styles.desktopButton}
      />
    </Section>
  );
}

const { boldFontWeight, primaryColor, semiBoldFontWeight } = baseStyleGuide;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  card: {
    minHeight: 175,
    justifyContent: 'space-between',
    paddingVertical: 14,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: primaryColor,
  },
  desktopCard: { flex: 1, minHeight: 170 },
  title: { fontSize: baseStyleGuide.mediumFontSize, fontWeight: semiBoldFontWeight },
  upto: { fontSize: 14, fontWeight: semiBoldFontWeight },
  offerRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  offer: { flexShrink: 1, color: primaryColor, fontSize: 24, fontWeight: boldFontWeight },
  desktopOffer: { fontSize: 30 },
  picture: { width: 65, height: 30 },
  code: { fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: semiBoldFontWeight },
  validity: { fontSize: baseStyleGuide.smallFontSize },
  desktopButton: { width: 250, alignSelf: 'center' },
});
