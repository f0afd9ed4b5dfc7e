/*
 * Runs both steps of splitting a booking on one page. While the stored split result has no
 * passengers the traveller chooses who leaves; once it has them, the result takes the place of the
 * choice. The back button leads to the address of the open trip.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Loader } from '#/AppComponents/Loader';
import { Page } from '#/AppComponents/Page';
import { PageContent } from '#/components/PageContent';
import { navigation } from '#/platform/navigation';
import { EMPTY } from '#/utils/empty';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useLasting } from '#/utils/useLasting';
import { setSplitBookingData } from '../model/actions';
import { selectTrips } from '../model/selectors';
import { useOpenBooking } from '../useOpenBooking';
import { PassengerChoice } from './PassengerChoice';
import { SplitResult } from './SplitResult';

/** Some travellers get a booking of their own. */
export default function SplitBooking() {
  const dispatch = useDispatch();
  const { addressOf } = useOpenBooking();
  const { loading, splitBooking } = useSelector(selectTrips);
  // The inner function runs on unmount and clears the result, so that a later visit starts with
  // the choice again. The void keeps the cleanup from returning the action.
  useEffect(() => () => void dispatch(setSplitBookingData(EMPTY)), []);

  return (
    <Page title="Split PNR" goBack={() => navigation.backTo(addressOf())} style={styles.page}>
      <PageContent contentContainerStyle={styles.content}>
        {splitBooking.passengers ? <SplitResult result={splitBooking} /> : <PassengerChoice />}
      </PageContent>
      <Loader visible={useLasting(loading.splitBooking)} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  content: { paddingBottom: 24 },
});
