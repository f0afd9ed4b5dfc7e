import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { useLocation } from 'react-router';
import { PageContent } from '#/components/PageContent';
import { navigation } from '#/platform/navigation';
import { Loader } from '#/shared/Loader';
import { Page } from '#/shared/Page';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useLasting } from '#/utils/useLasting';
import { IfOffered } from '../IfOffered';
import { selectTrips } from '../model/selectors';
import type { SplitResult as Result } from '../model/types';
import { useOpenBooking } from '../useOpenBooking';
import { PassengerChoice } from './PassengerChoice';
import { SplitResult } from './SplitResult';
import { canBeSplit } from './splitRules';

/** Some travellers get a booking of their own. Its PNR stays at this place in the history. */
export default function SplitBooking() {
  const { addressOf } = useOpenBooking();
  const { loading } = useSelector(selectTrips);
  const result: Result | undefined = useLocation().state?.split;

  return (
    <Page title="Split PNR" goBack={() => navigation.backTo(addressOf())} style={styles.page}>
      <PageContent contentContainerStyle={styles.content}>
        {result ? (
          <SplitResult result={result} />
        ) : (
          <IfOffered when={(booking) => canBeSplit(booking)}>
            <PassengerChoice />
          </IfOffered>
        )}
      </PageContent>
      <Loader visible={useLasting(loading.splitBooking)} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  content: { paddingBottom: 24 },
});
