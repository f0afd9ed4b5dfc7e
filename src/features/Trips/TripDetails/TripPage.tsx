import { useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useLocation } from 'react-router';
import { WidePage } from '#/components/Centred';
import { PageContent } from '#/components/PageContent';
import { Text } from '#/components/Text';
import { selectIsLoggedIn } from '#/features/App/model/selectors';
import { navigation } from '#/platform/navigation';
import { FareBreakUp } from '#/shared/FareBreakUp';
import { Loader } from '#/shared/Loader';
import { NewScreen } from '#/shared/NewScreen';
import { Page } from '#/shared/Page';
import { SelectGroupPax } from '#/shared/SelectGroupPax';
import { Addons } from '#/shared/Trip/Addons';
import { EmailOrATCTicket } from '#/shared/Trip/EmailOrATCTicket';
import { Travellers } from '#/shared/Trip/Travellers';
import { trackAdobeEvent } from '#/utils/analytics/trackAdobeEvent';
import { FeatureConfigContext } from '#/utils/appContexts';
import { summarizeTravellers } from '#/utils/booking/bookingSummary';
import { dummyPaxDetailsHWSF } from '#/utils/booking/fareHold';
import { lastingJourneys } from '#/utils/booking/flightsLeft';
import { isGroupBooking } from '#/utils/booking/productClasses';
import { isSodOrEltBooking } from '#/utils/booking/standby';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useLasting } from '#/utils/useLasting';
import { ContactCard } from '../ContactDetails/ContactCard';
import { emailItinerary } from '../model/actions';
import { addonsStep, paymentStep } from '../model/rules/saleSteps';
import { hasFlightsAhead, isUpcomingTrip, isWhollyCancelled } from '../model/rules/tripState';
import { selectTrips } from '../model/selectors';
import { SplitBookingListItem } from '../Split/SplitBookingListItem';
import { canBeSplit } from '../Split/splitRules';
import { useOpenBooking } from '../useOpenBooking';
import { useTripSale } from '../useTripSale';
import { CreditShell } from './CreditShell';
import { Journeys } from './Journeys';
import { TripButtons } from './TripButtons';
import { TripFigures } from './TripFigures';
import { TripHeading } from './TripHeading';

const PAGE_NAME = 'Trip Details Page';

/** Back to where the trip was opened from, or else to the traveller's trips. */
function useWayBack(hasJourneys: boolean) {
  const [backLink] = useState<string | undefined>(useLocation().state?.backLink);
  const isLoggedIn = useSelector(selectIsLoggedIn);
  return () => navigation.backTo(backLink ?? (isLoggedIn && !hasJourneys ? '/' : '/trips'));
}

/** A booked trip with all that can be done with it. */
export function TripPage() {
  const dispatch = useDispatch();
  const { booking, addressOf } = useOpenBooking();
  const sell = useTripSale();
  const { disableSpinWheelGameMMB } = useContext(FeatureConfigContext);
  const { loading } = useSelector(selectTrips);
  const isSending = useLasting(loading.itinerary || loading.primaryContact);
  const { isDesktop } = useContext(ScreenDimsContext);
  const isGroup = isGroupBooking(booking);
  const [groupPassenger, setGroupPassenger] = useState('');
  const { recordLocator, journeys, passengers, flags, onScreenInfos } = booking;
  const [first, ...others] = lastingJourneys(booking);
  const goBack = useWayBack(journeys.length > 0);
  const isUpcoming = isUpcomingTrip(booking);
  const isCancelled = isWhollyCancelled(booking);

  useEffect(() => {
    trackAdobeEvent.updateDigitalDataWithParams({
      adobeEvent: 'Virtual_Global_Page_Load',
      pgPgInfoPageName: PAGE_NAME,
      trpBkngRouteFlow: 'MMB',
      currentBooking: booking,
    });
  }, [booking]);

  const sendEmail = () => {
    trackAdobeEvent.updateDigitalDataWithParams({ adobeEvent: 'Email_Ticket', pgPgInfoPageName: PAGE_NAME });
    dispatch(emailItinerary({ recordLocator, passenger: passengers[groupPassenger]?.name }));
  };

  const flights = (
    <>
      <Journeys booking={booking} />
      {!dummyPaxDetailsHWSF(booking) && (
        <Travellers
          segmentList={summarizeTravellers(booking)}
          travellers={passengers}
          only={isGroup ? groupPassenger : undefined}
          isSodOrEltBooking={isSodOrEltBooking(booking)}
        />
      )}
      <ContactCard />
      {canBeSplit(booking) && <SplitBookingListItem />}
      {flags.isAddonAllowed && hasFlightsAhead(booking) && (
        <Addons onAddonsPress={() => sell(addonsStep(booking, addressOf()))} />
      )}
      <CreditShell />
    </>
  );
  const hasPrices = journeys.length > 0 && (!isCancelled || !booking.isFareBreakupHidden);
  const prices = hasPrices && (
    <View style={styles.prices}>
      <FareBreakUp currentBooking={booking} heading="Payment Details">
        <TripFigures
          booking={booking}
          onPay={isCancelled ? undefined : () => sell(paymentStep(booking, addressOf()))}
        />
      </FareBreakUp>
    </View>
  );
  const changes = (
    <>
      <TripButtons />
      {onScreenInfos.notAmendableBooking && <Text style={styles.note}>{onScreenInfos.notAmendableBooking}</Text>}
    </>
  );
  const game = flags.isBookingModifiable && !disableSpinWheelGameMMB && !isCancelled && <NewScreen flow="mmb" />;
  const email = isUpcoming && <EmailOrATCTicket onEmailPress={sendEmail} />;

  return (
    <WidePage value>
      <Page
        title={`Booking ${recordLocator}`}
        heading={first && <TripHeading journeys={[first, ...others]} />}
        goBack={goBack}
        style={styles.page}
      >
        {isDesktop ? (
          <PageContent contentContainerStyle={styles.columns}>
            <View style={styles.wideColumn}>
              {flights}
              {game}
            </View>
            <View style={styles.column}>
              {email}
              {changes}
              {prices}
            </View>
          </PageContent>
        ) : (
          <PageContent contentContainerStyle={styles.content}>
            {email}
            {flights}
            {prices}
            {changes}
            {game}
          </PageContent>
        )}
        {isGroup && !groupPassenger && (
          <SelectGroupPax currentBooking={booking} onSubmit={setGroupPassenger} goBack={goBack} />
        )}
        <Loader visible={isSending} title="Loading" />
      </Page>
    </WidePage>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  content: { gap: 8 },
  columns: { flexDirection: 'row', gap: 16, paddingVertical: 16 },
  wideColumn: { flex: 2, gap: 12 },
  column: { flex: 1, gap: 12 },
  prices: { backgroundColor: baseStyleGuide.white },
  note: {
    paddingHorizontal: baseStyleGuide.defaultPadding,
    fontSize: baseStyleGuide.smallFontSize,
    color: baseStyleGuide.baseDarkTextColorWithOpacity(0.5),
  },
});
