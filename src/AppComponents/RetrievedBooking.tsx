import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocation } from 'react-router';
import { Header } from '#/components/Header';
import type { BookingLookup } from '#/containers/Home/model/types';
import { navigation } from '#/platform/navigation';
import type { Booking } from '#/types/booking';
import type { Maybe } from '#/types/maybe';
import { queryParams } from '#/utils/queryParams';
import { safeArea } from '#/utils/safeArea';
import { baseStyleGuide } from '#/utils/styleGuide';
import { UnbuiltPage } from './UnbuiltPage';

type Props = {
  title: string;
  backLink: string;
  booking: Maybe<Booking>;
  fetchBooking: (lookup: BookingLookup) => void;
};

/** Names the booking of the address, for the trip itself has no screens yet. */
export function RetrievedBooking({ title, backLink, booking, fetchBooking }: Props) {
  const { pnr = '', email, last } = queryParams(useLocation().search);
  const isThere = [booking.recordLocator, booking.locators?.numericRecordLocator].includes(pnr);

  useEffect(() => {
    if (!isThere) fetchBooking({ pnr, email, lastName: last });
  }, []);

  return (
    <View role="main" style={styles.page}>
      {safeArea.renderSafeAreaView()}
      <Header headerText={title} isBackButton backButton={{ cb: () => navigation.push(backLink) }} />
      {isThere && <UnbuiltPage name={`Booking ${booking.recordLocator}`} />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: baseStyleGuide.white } });
