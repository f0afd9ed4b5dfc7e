/*
 * Puts a member's trips, or a prompt to sign in, above a form that finds one booking. Opening the
 * screen requests the member's bookings; submitting the form requests a single booking and moves
 * to its details when that request calls `resolve`. The flow, check-in or my trips, decides both
 * the details page and where signing in leads. Data and fetching come in as props, so the screen
 * keeps no bookings itself.
 */
import { StyleSheet, View } from 'react-native';
import { useLocation } from 'react-router';
import { Link } from '#/components/Link';
import { PageContent } from '#/components/PageContent';
import { Text } from '#/components/Text';
import { LoginBtn } from '#/icons';
import { navigation } from '#/platform/navigation';
import { Loader } from '#/shared/Loader';
import { Page } from '#/shared/Page';
import type { BookingLookup, BookingRequest } from '#/types/bookingLookup';
import type { UserInfo } from '#/types/user';
import type { UserBookingSummary } from '#/types/userBooking';
import { bookingPageQuery } from '#/utils/bookingPageQuery';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useLasting } from '#/utils/useLasting';
import { useOnOpening } from '#/utils/useOnOpening';
import { MemberTrips } from './MemberTrips';
import { RetrieveForm } from './RetrieveForm';
import { guestUserTexts } from './texts';

type Props = {
  header: { readonly title: string; readonly testID: string };
  /** Leads into web check-in, otherwise into my trips. */
  isCheckinFlow?: boolean;
  /**
   * Drives the loader over the page and is also passed on to `MemberTrips`.
   */
  loading: boolean;
  isLoggedIn: boolean;
  currentUserInfo: UserInfo;
  userBookings: readonly UserBookingSummary[];
  /** They could not be loaded. */
  hasFailed: boolean;
  /**
   * Called on opening, and handed to `MemberTrips` as well.
   */
  fetchUserBookings: () => void;
  fetchBookingByPNR: (request: BookingRequest) => void;
};

const { title, description, actionBtn } = guestUserTexts.memberLogin;

/**
 * The sign-in page receives two paths through the link's state: where to go afterwards, and the
 * current one as the way back. Only the pathname is kept for the latter, so a query on this page
 * is not part of it.
 */
function SignInPrompt({ redirectTo }: { redirectTo: string }) {
  const { pathname: backLink } = useLocation();
  return (
    <View style={styles.prompt}>
      <Text role="heading" aria-level={2} style={styles.promptTitle}>
        {title}
      </Text>
      <Text style={styles.promptText}>{description}</Text>
      <Link to="/profile/sign-in" state={{ redirectTo, backLink }} style={styles.login}>
        <Text style={styles.loginLabel}>{actionBtn}</Text>
        <LoginBtn width={12} height={14} fill={baseStyleGuide.sharonRoseApproxColor} />
      </Link>
    </View>
  );
}

const goHome = () => navigation.backTo('/');

/** The first screen of web check-in and of my trips: a booking is found here, or chosen from a member's own. */
export function GuestUser({
  header,
  isCheckinFlow,
  isLoggedIn,
  fetchUserBookings,
  fetchBookingByPNR,
  ...props
}: Props) {
  // `useLasting` stands between the raw flag and the loader, so that a very short load does not
  // flash a cover over the page.
  const isBusy = useLasting(props.loading);
  // Not conditional on `isLoggedIn`: the request is made for guests too, so `fetchUserBookings`
  // has to cope with having no member.
  useOnOpening(() => {
    fetchUserBookings();
  });

  // Navigation sits in `resolve` and not after the call, because the booking has not been fetched
  // when the call returns. The same lookup goes into the query of the details page, so that page
  // can tell which booking was asked for.
  const retrieve = (lookup: BookingLookup) => {
    const details = isCheckinFlow ? '/checkin/trip-details' : '/trips/details';
    fetchBookingByPNR({ ...lookup, resolve: () => navigation.push(`${details}?${bookingPageQuery(lookup)}`) });
  };

  return (
    <Page title={header.title} goBack={goHome} backButtonTestID={header.testID} style={styles.page}>
      <PageContent contentContainerStyle={styles.blocks}>
        {isLoggedIn ? (
          <MemberTrips {...props} fetchUserBookings={fetchUserBookings} />
        ) : (
          <SignInPrompt redirectTo={isCheckinFlow ? '/checkin/checkinable-trips' : '/trips'} />
        )}
        <RetrieveForm retrieve={retrieve} />
      </PageContent>
      <Loader visible={isBusy} />
    </Page>
  );
}

const { semiBoldFontWeight, white } = baseStyleGuide;

const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  blocks: { gap: 8 },
  prompt: { padding: baseStyleGuide.defaultPadding, backgroundColor: white },
  promptTitle: { fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: semiBoldFontWeight },
  promptText: {
    marginTop: 4,
    fontSize: baseStyleGuide.smallFontSize,
    lineHeight: 18,
    color: baseStyleGuide.baseDarkTextColorWithOpacity(0.6),
  },
  login: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8, paddingTop: 12 },
  loginLabel: { color: baseStyleGuide.sharonRoseApproxColor, fontSize: 14, fontWeight: semiBoldFontWeight },
});
