import { useContext, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Section } from '#/components/Section';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import type { Booking } from '#/types/booking';
import { MetaInfoContext } from '#/utils/appContexts';
import { baseStyleGuide } from '#/utils/styleGuide';
import { takesPromoCodes } from '../model/benefits/rules/promoCodes';
import { selectPrePayment } from '../model/selectors';

/** The codes that take something off the price, the first one at once. */
export function Offers({ booking }: { booking: Booking }) {
  const { livePromocodes } = useSelector(selectPrePayment);
  const metaInfo = useContext(MetaInfoContext);
  const [isExpanded, setIsExpanded] = useState(false);
  if (livePromocodes.length === 0 || !takesPromoCodes(booking, metaInfo)) return null;

  const more = livePromocodes.length > 1 && (
    <Touchable onPress={() => setIsExpanded(!isExpanded)} hitSlop={12}>
      <Text style={styles.more}>{isExpanded ? 'View Less' : 'View More'}</Text>
    </Touchable>
  );
  return (
    <Section title="Offers" side={more}>
      {livePromocodes.slice(0, isExpanded ? undefined : 1).map(({ promocode, description }) => (
        <Text key={promocode} style={styles.offer}>
          {`${promocode.toUpperCase()} ${description}`}
        </Text>
      ))}
    </Section>
  );
}

const styles = StyleSheet.create({
  more: { color: baseStyleGuide.sharonRoseApproxColor },
  offer: { lineHeight: 20 },
});
