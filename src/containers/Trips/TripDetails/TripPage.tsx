/*
 * Shows a booked trip with its travellers, its payments and the buttons for what can be done with
 * it. For a group booking it first asks for one passenger and then passes that one on to narrow
 * the list.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FareBreakUp } from '#/AppComponents/FareBreakUp';
import { Page } from '#/AppComponents/Page';
import { SelectGroupPax } from '#/AppComponents/SelectGroupPax';
import { Travellers } from '#/AppComponents/Trip/Travellers';
import { PageContent } from '#/components/PageContent';
import { navigation } from '#/platform/navigation';
import { summarizeTravellers } from '#/utils/booking/bookingSummary';
import { isGroupBooking } from '#/utils/booking/productClasses';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useOpenBooking } from '../useOpenBooking';
import { TripButtons } from './TripButtons';

export function TripPage() {
  // The buttons below get no booking as a prop.
  const { booking } = useOpenBooking();
  const isGroup = isGroupBooking(booking);
  // An empty string means that nobody is chosen yet and keeps the group's chooser open. The choice
  // lives in this component, so it is asked for again after a remount. Other bookings pass
  // undefined and ask nothing.
  const [groupPassenger, setGroupPassenger] = useState('');
  return (
    <Page title={`Booking ${booking.recordLocator}`} goBack={() => navigation.push('/trips')} style={styles.page}>
      <PageContent contentContainerStyle={styles.content}>
        <Travellers
          segmentList={summarizeTravellers(booking)}
          travellers={booking.passengers}
          only={isGroup ? groupPassenger : undefined}
        />
        <FareBreakUp currentBooking={booking} heading="Payment Details" />
        <TripButtons />
      </PageContent>
      {isGroup && !groupPassenger && <SelectGroupPax currentBooking={booking} onSubmit={setGroupPassenger} />}
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  content: { gap: 8 },
});
