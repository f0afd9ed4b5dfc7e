import { type ReactNode, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useLocation } from 'react-router';
import { CButton } from '#/components/CButton';
import { selectCurrentUserInfo } from '#/features/App/model/selectors';
import { navigation } from '#/platform/navigation';
import { BookingNotice } from '#/shared/BookingNotice';
import { Loader } from '#/shared/Loader';
import { useLasting } from '#/utils/useLasting';
import { useBeforeDrawing } from '#/utils/useOnChange';
import { useShownBooking } from '#/utils/useShownBooking';
import { fetchCurrentBooking, fetchRetainedContact, resetState, resetTravellersBooking } from './model/actions';
import { selectCurrentBooking, selectLoading } from './model/selectors';
import { isConfirmationPage } from './model/steps';
import { bookingPageTexts } from './model/texts';

function MissingBooking({ retry }: { retry: () => void }) {
  const isPaid = isConfirmationPage(useLocation().pathname);
  const { confirmation, booking } = bookingPageTexts.headerTitle;
  return (
    <BookingNotice
      title={isPaid ? confirmation : booking}
      text={`Your booking could not be shown.${isPaid ? ' It is safe with us.' : ''}`}
      goBack={isPaid ? undefined : navigation.goBack}
    >
      <CButton actionText="Load Again" onPress={retry} />
    </BookingNotice>
  );
}

/** Opens the booking for the pages, and closes it with them. What was entered waits in the tab for the next visit. */
export function BookingVisit({ children }: { children: ReactNode }) {
  const dispatch = useDispatch();
  const { fetchCurrentBooking: isLoading } = useSelector(selectLoading);
  const currentBooking = useSelector(selectCurrentBooking);
  const isThere = currentBooking.journeys !== undefined;
  const member = useSelector(selectCurrentUserInfo);
  const isSlow = useLasting(isLoading);
  const load = () => dispatch(fetchCurrentBooking());
  useShownBooking(currentBooking, isConfirmationPage(useLocation().pathname));

  useBeforeDrawing([], () => {
    dispatch(resetTravellersBooking()); // the add-ons of another trip leave theirs
    load();
    return () => void dispatch(resetState());
  });

  useEffect(() => {
    dispatch(fetchRetainedContact());
  }, [member]);

  return (
    <>
      {isThere ? children : !isLoading && <MissingBooking retry={load} />}
      <Loader visible={isSlow} title={bookingPageTexts.bookingPage.loadingTitle} />
    </>
  );
}
