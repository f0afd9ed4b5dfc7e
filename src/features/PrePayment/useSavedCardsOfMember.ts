import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getSavedCards } from './model/actions';
import { selectMemberWithoutCards } from './model/selectors';

/** Loads what the member keeps at the gateway, once it is known who that is. */
export function useSavedCardsOfMember() {
  const dispatch = useDispatch();
  const mobileNumber = useSelector(selectMemberWithoutCards);

  useEffect(() => {
    if (mobileNumber) dispatch(getSavedCards(mobileNumber));
  }, [mobileNumber]);
}
