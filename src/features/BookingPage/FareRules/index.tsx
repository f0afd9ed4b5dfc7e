/*
 * Lists, for each journey of the booking, what cancelling and changing cost each traveller, under
 * a summary of the trip. The booking and both fee lists come in as props; a fee is matched to its
 * journey by key, and nothing is loaded or kept here. The policy notes follow only when there is
 * at least one journey.
 */
import { StyleSheet, View } from 'react-native';
import { LinkText } from '#/components/Link';
import { PageContent } from '#/components/PageContent';
import { Section } from '#/components/Section';
import { Text } from '#/components/Text';
import { showPrice } from '#/shared/FareBreakUp/amounts';
import { JourneySummary } from '#/shared/Trip/JourneySummary';
import type { Booking, JourneyFee } from '#/types/booking';
import { settings } from '#/utils/settings';
import { baseStyleGuide } from '#/utils/styleGuide';

type Props = {
  booking: Booking;
  /** By journey; missing or empty as long as they are not known. A flight that has left or is cancelled has none. */
  cancelFee?: readonly JourneyFee[];
  /**
   * Matched like the cancellation fees but on its own, so one list may be known while the other
   * still shows dashes.
   */
  modifyFee?: readonly JourneyFee[];
};

/**
 * Takes the whole list and picks its own fee, which keeps the lookup and its fallback in one place
 * for both kinds.
 */
type FeeProps = { label: string; fees?: readonly JourneyFee[]; journeyKey: string; currencyCode: string };

function Fee({ label, fees, journeyKey, currencyCode }: FeeProps) {
  // The fee spells its key journeykey, the journey journeyKey. With no list, an empty one or no
  // match, fee is undefined and a dash is shown. The test is on the entry and not on its amount,
  // so a fee of 0 still appears as a price.
  const fee = fees?.find(({ journeykey }) => journeykey === journeyKey);
  return (
    <View style={styles.fee}>
      <Text>{label}</Text>
      <Text style={styles.amount}>{fee ? showPrice(currencyCode, fee.data.amount) : '-'}</Text>
    </View>
  );
}

/**
 * Both policies share this text and differ in their title alone, so a change of wording here shows
 * under both.
 */
const Policy = ({ title }: { title: string }) => (
  <Section title={title}>
    <Text style={styles.policy}>
      {'Please refer to the '}
      <LinkText to={`${settings.staticPagesUrl}/Tnc.aspx`} external style={styles.link}>
        Terms of Carriage
      </LinkText>
      {' for more information regarding cancellation and modification fees.'}
    </Text>
  </Section>
);

/** What it costs to cancel a trip or to change its flights. */
export default function FareRules({ booking, cancelFee, modifyFee }: Props) {
  // The journeys carry station codes only; stationsFullName turns them into the names in each
  // section's title.
  const { journeys, stationsFullName, currencyCode } = booking;
  return (
    <PageContent style={styles.page} contentContainerStyle={styles.content}>
      <View style={styles.summary}>
        <JourneySummary booking={booking} />
      </View>
      {journeys.map(({ journeyKey, designator: { origin, destination } }) => (
        <Section key={journeyKey} title={`${stationsFullName[origin]} - ${stationsFullName[destination]}`}>
          <Fee
            label="Cancellation Fee, for each traveller"
            fees={cancelFee}
            journeyKey={journeyKey}
            currencyCode={currencyCode}
          />
          <Fee
            label="Change Flight Fee, for each traveller"
            fees={modifyFee}
            journeyKey={journeyKey}
            currencyCode={currencyCode}
          />
        </Section>
      ))}
      {journeys.length > 0 && (
        <>
          <Policy title="Cancellation Policy" />
          <Policy title="Modification Rules" />
        </>
      )}
    </PageContent>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  content: { gap: 8, paddingBottom: 24 },
  summary: { padding: baseStyleGuide.defaultPadding, backgroundColor: baseStyleGuide.white },
  fee: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 6 },
  amount: { fontWeight: baseStyleGuide.semiBoldFontWeight },
  policy: { lineHeight: 20 },
  link: { color: baseStyleGuide.sharonRoseApproxColor, textDecorationLine: 'underline' },
});
