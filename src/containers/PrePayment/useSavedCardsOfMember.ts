import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectCurrentUserInfo, selectIsLoggedIn } from '#/containers/App/model/selectors';
import { getSavedCards } from './model/actions';
import { customerIdOf } from './model/rules/orderRequest';
import { selectPrePayment } from './model/selectors';

/** Loads what the member keeps at the gateway, once it is known who that is. */
export function useSavedCardsOfMember() {
  const dispatch = useDispatch();
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const { phoneNumbers = [] } = useSelector(selectCurrentUserInfo);
  const { juspayCustomerId } = useSelector(selectPrePayment);
  const mobileNumber = phoneNumbers[0]?.mobileNumberWithoutCC;

  useEffect(() => {
    if (isLoggedIn && mobileNumber && customerIdOf(mobileNumber) !== juspayCustomerId) {
      dispatch(getSavedCards(mobileNumber));
    }
  }, [isLoggedIn, mobileNumber, juspayCustomerId]);
}
