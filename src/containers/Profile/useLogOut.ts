/*
 * Gives a function that logs the user out and, once the logout resolves, clears the bookings and
 * goes to the home screen.
 */
import { useDispatch } from 'react-redux';
import { logoutCurrentUser } from '#/containers/App/model/actions';
import { resetUserBookings } from '#/containers/Home/model/actions';
import { navigation } from '#/platform/navigation';

export function useLogOut() {
  const dispatch = useDispatch();
  const leave = () => {
    dispatch(resetUserBookings());
    // Replaces the entry, so that going back doesn't reopen the page that was left.
    navigation.replace('/');
  };
  return () => dispatch(logoutCurrentUser({ resolve: leave }));
}
