/*
 * Puts one or two declarations in front of a check-in, each in a window with its own tick and
 * button. TnCModal decides from the booking and the feature config whether the health text comes
 * first, and accepting that only changes its local state, which brings up the terms. Accepting the
 * terms is what calls back to the caller. Both texts come from the store, while the part on
 * dangerous goods is written here.
 */
import { type ReactNode, useContext, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CButton } from '#/components/CButton';
import { Checkbox } from '#/components/Checkbox';
import { LinkText } from '#/components/Link';
import { Text } from '#/components/Text';
import { WindowCard } from '#/shared/WindowCard';
import type { Booking } from '#/types/booking';
import { trackAdobeEvent } from '#/utils/analytics/trackAdobeEvent';
import { FeatureConfigContext } from '#/utils/appContexts';
import { segmentsOf } from '#/utils/booking/segments';
import { settings } from '#/utils/settings';
import { baseStyleGuide } from '#/utils/styleGuide';
import { selectCheckin } from '../model/selectors';
import { restrictedItems } from './restrictedItems';

/**
 * The page is joined to the base address with a slash, so it is given without one in front, as in
 * "DGR.aspx".
 */
const SiteLink = ({ page, children }: { page: string; children: string }) => (
  <LinkText external to={`${settings.staticPagesUrl}/${page}`} style={styles.link}>
    {children}
  </LinkText>
);

/**
 * The signs are keyed by their label, so two entries of restrictedItems must not share one.
 */
const DangerousGoods = () => (
  <>
    <Text style={styles.text}>
      {
        "Velora prohibits the carriage of dangerous goods and prohibited items in both cabin and checked baggage. Dangerous goods include items deemed harmful or hazardous to health, safety, or property at Velora's discretion. For a complete list of prohibited items, visit:  "
      }
      <SiteLink page="DGR.aspx">Dangerous Goods Information</SiteLink>
      {'. Terms of carriage apply and can be viewed here: '}
      <SiteLink page="Tnc.aspx">Terms of Carriage</SiteLink>.
    </Text>
    <View style={styles.items}>
      {restrictedItems.map(({ label, Picture }) => (
        <View key={label} style={styles.item}>
          <Picture width={60} height={60} />
          <Text style={styles.label}>{label}</Text>
        </View>
      ))}
    </View>
  </>
);

type PageProps = {
  title: string;
  tickLabel: string;
  button: string;
  /**
   * Runs on the button's press and doesn't look at the tick itself: holding back a press before
   * the tick is left to CButton and its 'disabled' type.
   */
  onAccept: () => void;
  close: () => void;
  children: ReactNode;
};

/** A text that has to be ticked before its button works. */
function Declaration({ title, tickLabel, button, onAccept, close, children }: PageProps) {
  // Kept per mounted window, so a window that is mounted anew starts without a tick.
  const [isTicked, setIsTicked] = useState(false);
  return (
    <WindowCard title={title} close={close} style={styles.card}>
      <ScrollView style={styles.body} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      <View style={styles.foot}>
        <Checkbox isRound label={tickLabel} isSelected={isTicked} onSelect={setIsTicked} testID="declaration-tick" />
        <CButton
          actionText={button}
          buttonType={isTicked ? 'default' : 'disabled'}
          onPress={onAccept}
          testID="declaration-accept"
        />
      </View>
    </WindowCard>
  );
}

/**
 * `close` serves both windows, while `navigateFromTnCModal` is called from the terms alone.
 */
type Props = { booking: Booking; close: () => void; navigateFromTnCModal: () => void };

/** What passengers declare before they check in: on trips abroad that they are well, always the terms. */
export default function TnCModal({ booking, close, navigateFromTnCModal }: Props) {
  const { checkinCopyInfo } = useSelector(selectCheckin);
  const { disableCovidQuestionsOnWebCheckIn } = useContext(FeatureConfigContext);
  // Lives as long as the modal is mounted: after an unmount the health declaration is asked for
  // again.
  const [isWell, setIsWell] = useState(false);
  // One international segment is enough. A booking without segments counts as domestic, since
  // `some` on an empty list is false.
  const isAbroad = segmentsOf(booking).some(({ international }) => international);

  // A flag that is missing from the config counts as not disabled, so the questions are asked
  // unless it is switched on.
  if (isAbroad && !isWell && !disableCovidQuestionsOnWebCheckIn) {
    return (
      <Declaration
        key="health"
        title="Health Declaration"
        tickLabel="I agree to the above conditions."
        button="Begin Check-in"
        onAccept={() => setIsWell(true)}
        close={close}
      >
        <Text style={styles.text}>{checkinCopyInfo.covidQuestions}</Text>
      </Declaration>
    );
  }
  // The keys "health" and "terms" must differ. Both returns put a Declaration in the same place,
  // so without them React would keep the state and the terms would open already ticked.
  return (
    <Declaration
      key="terms"
      title="Terms & Conditions"
      tickLabel="Yes, I agree to the T&C of Velora"
      button="Check-in"
      onAccept={() => {
        trackAdobeEvent.trackEvent('Check-In button click');
        navigateFromTnCModal();
      }}
      close={close}
    >
      <Text style={styles.text}>{checkinCopyInfo.checkinInfoText}</Text>
      <DangerousGoods />
    </Declaration>
  );
}

const { borderColor, defaultPadding } = baseStyleGuide;

/**
 * The body takes the height that the title and the foot leave over, so a long text scrolls while
 * the tick and button stay in view. A width of 33.3% puts three signs in a row: the eleven items
 * fill three rows and leave two for the fourth.
 */
const styles = StyleSheet.create({
  card: {
    width: '90%',
    maxWidth: 600,
    height: '80%',
  },
  body: { flex: 1 },
  content: { gap: 16, padding: defaultPadding },
  text: { lineHeight: 20 },
  link: { color: baseStyleGuide.sharonRoseApproxColor, textDecorationLine: 'underline' },
  items: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 },
  item: { alignItems: 'center', gap: 6, width: '33.3%', paddingHorizontal: 4 },
  label: { fontSize: baseStyleGuide.smallFontSize, textAlign: 'center' },
  foot: { gap: 12, padding: defaultPadding, borderTopWidth: 1, borderTopColor: borderColor },
});
