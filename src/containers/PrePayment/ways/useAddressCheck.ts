import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { checkUserVPA } from '#/api/payments';
import { clientConfig } from '#/clientConfig';
import { setLoading } from '../model/actions';

/** Asks whether somebody can be asked for money at a UPI address. The verdict holds for that address alone. */
export function useAddressCheck(address: string) {
  const dispatch = useDispatch();
  const [verdict, setVerdict] = useState<{ address: string; isValid: boolean }>();

  const check = async () => {
    dispatch(setLoading('redirecting', true));
    const isValid = await checkUserVPA(address, clientConfig.juspayMerchantId).then(
      ({ status }) => status === 'VALID',
      () => false,
    );
    setVerdict({ address, isValid });
    dispatch(setLoading('redirecting', false));
    return isValid;
  };
  return { check, isValid: verdict?.address === address ? verdict.isValid : undefined };
}
