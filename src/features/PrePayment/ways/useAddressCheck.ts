import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { checkUserVPA } from '#/api/payments';
import { clientConfig } from '#/clientConfig';
import { addError } from '#/features/App/model/actions';
import { errorFrom, isRefusal } from '#/utils/errorItem';
import { setLoading } from '../model/actions';

async function isKnown(address: string) {
  try {
    return (await checkUserVPA(address, clientConfig.juspayMerchantId)).status === 'VALID';
  } catch (failure) {
    if (isRefusal(failure)) return false;
    throw failure;
  }
}

/**
 * Asks whether somebody can be asked for money at a UPI address. The verdict holds for that address alone; there is none
 * without an answer.
 */
export function useAddressCheck(address: string) {
  const dispatch = useDispatch();
  const [verdict, setVerdict] = useState<{ address: string; isValid: boolean }>();

  const check = async () => {
    dispatch(setLoading('redirecting', true));
    try {
      const isValid = await isKnown(address);
      setVerdict({ address, isValid });
      return isValid;
    } catch (failure) {
      dispatch(addError(errorFrom(failure, { id: 'unchecked_vpa' })));
      return undefined;
    } finally {
      dispatch(setLoading('redirecting', false));
    }
  };
  return { check, isValid: verdict?.address === address ? verdict.isValid : undefined };
}
