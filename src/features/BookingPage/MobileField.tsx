/*
 * Fits the shared mobile number input to a Mobile value, keeping its country when the number
 * changes.
 */
import type { ComponentProps } from 'react';
import { useDispatch } from 'react-redux';
import { addError } from '#/features/App/model/actions';
import { MobileNumber } from '#/shared/MobileNumber';
import { onlyDigits } from '#/utils/formMessages';
import type { Mobile } from './model/types';

type Props = Pick<ComponentProps<typeof MobileNumber>, 'title' | 'editable' | 'errorMsg' | 'testID'> & {
  mobile: Mobile;
  enter: (mobile: Mobile) => void;
};

/** Says so where it can't take what was typed. */
export function MobileField({ mobile, enter, testID, ...input }: Props) {
  const dispatch = useDispatch();
  return (
    <MobileNumber
      {...input}
      country={mobile.countryDetails}
      number={mobile.mobileNumberWithoutCC}
      onNumberChange={(mobileNumberWithoutCC) => {
        // Input with anything but digits and plus signs is refused as a whole: "98-7" raises the
        // notice and enter isn't called. Empty text passes, so the field can be cleared.
        if (/[^+\d]/.test(mobileNumberWithoutCC)) dispatch(addError(onlyDigits));
        else enter({ ...mobile, mobileNumberWithoutCC });
      }}
      testID={`booking-page-${testID}`}
    />
  );
}
