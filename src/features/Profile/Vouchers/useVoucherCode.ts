/*
 * Keeps the voucher whose code is on show and copies a code, telling of either outcome in the
 * app's message list.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { addError } from '#/features/App/model/actions';
import { copyText } from '#/platform/clipboard';
import type { ClubVoucher } from '#/types/user';
import { notice } from '#/utils/errorItem';

const tellOfCopy = (description: string) => notice('copy-clip-board', description, { duration: 3000 });

/** The voucher whose code shows, if any. */
export function useVoucherCode() {
  const dispatch = useDispatch();
  const [voucher, setVoucher] = useState<ClubVoucher>();
  return {
    voucher,
    show: setVoucher,
    hide: () => setVoucher(undefined),
    // The failure handler is the second argument of then, so it answers a failed copy and not a
    // throw from the first handler.
    copy: (code: string) =>
      copyText(code).then(
        () => dispatch(addError(tellOfCopy('Voucher Number is copied'))),
        () => dispatch(addError(tellOfCopy('The voucher number could not be copied'))),
      ),
  };
}
