import { call, delay, put, select, spawn } from 'typed-redux-saga';
import { sendOtp as requestOtp } from '#/api/accounts';
import * as api from '#/api/benefits';
import { addError, getCurrentUserInfo } from '#/features/App/model/actions';
import { selectCurrentUserInfo } from '#/features/App/model/selectors';
import { ErrorItem } from '#/utils/errorItem';
import { storageUtils } from '#/utils/storageUtils';
import type * as actions from '../../model/benefits/actions';
import { resetOtp, setLoyaltyPoints, setOtpDetails } from '../../model/benefits/actions';
import { RESET_OTP } from '../../model/benefits/constants';
import { pointsNote } from '../../model/benefits/notes';
import { otpNotSent, pointsFailure } from '../../model/benefits/rules/benefitMessages';
import { rateFromRupees } from '../../model/benefits/rules/benefits';
import { rupeesFor, TARLA_LOYALTY_TO_INR_CONVERSION } from '../../model/benefits/rules/loyaltyPoints';
import { selectPrePayment, selectSale } from '../../model/selectors';
import type { OpenSale, Sale } from '../../model/types';
import { changeBooking } from './changeBooking';

const MESSAGE_TIME = 6_000;
/** After the message is gone. */
const TIME_TO_RESEND = 24_000;

const otpSentMsg = 'OTP sent successfully!';

/** Who gets the one-time password: the member, at the number that the club knows. */
function* selectReceiver({ booking }: Sale) {
  const { phoneNumbers = [] } = yield* select(selectCurrentUserInfo);
  const { phoneNumbers: contactNumbers = [], emailAddress: email } = booking.contacts.P ?? {};
  return { userId: phoneNumbers[0]?.number ?? contactNumbers[0]?.number ?? '', email };
}

function* requestCode(sale: Sale, points: number, isResend: boolean) {
  const request: api.RedemptionOtpRequest = {
    smsType: 'REDEMPTION',
    ...(yield* selectReceiver(sale)),
    templateId: 7,
    loyalty: { amount: points, amountInRs: points * TARLA_LOYALTY_TO_INR_CONVERSION, paymentMode: 'TL' },
    ...(isResend && { isResend }),
  };
  try {
    const answer = yield* call(requestOtp, request);
    if (answer?.status === 'SUCCESS') return true;
    yield* put(addError(otpNotSent));
  } catch (failure) {
    yield* put(addError(pointsFailure(failure)));
  }
  return false;
}

/** Other points need another one-time password: a reset takes the place of what was asked for. */
export function* sendOtp(press: ReturnType<typeof actions.sendOtp | typeof actions.resetOtp>) {
  const sale = yield* select(selectSale);
  if (press.type === RESET_OTP || !sale) return;
  const { points, isResend = false } = press.data;
  yield* put(setOtpDetails({ isSendingOtp: true, isResendActive: false }));
  const isSent = yield* call(requestCode, sale, points, isResend);
  yield* put(setOtpDetails({ isSendingOtp: false, ...(isSent && { isOtpSent: true, otpSentMsg }) }));
  if (isSent) {
    yield* delay(MESSAGE_TIME);
    yield* put(setOtpDetails({ otpSentMsg: '' }));
    yield* delay(TIME_TO_RESEND);
  }
  yield* put(setOtpDetails({ isResendActive: true }));
}

const wrongOtp = new ErrorItem({ status: 400, description: 'Please enter a valid otp' });

function* showWrongOtp() {
  yield* put(setOtpDetails({ errorMsg: wrongOtp.description, otpSentMsg: '' }));
  yield* delay(MESSAGE_TIME);
  yield* put(setOtpDetails({ errorMsg: '' }));
}

export function* redeemPoints({ data: { points, otp } }: ReturnType<typeof actions.verifyOtp>, sale: OpenSale) {
  const receiver = yield* selectReceiver(sale);
  const { currencyConversionData } = yield* select(selectPrePayment);
  const rate = rateFromRupees(sale.booking, currencyConversionData);
  if (!rate) return;
  try {
    const booking = yield* changeBooking(sale.booking, async () => {
      const { data } = await api.verifyOtpAndAddLoyaltyPoints(sale.booking, {
        otpInfo: { ...receiver, otp },
        loyalty: {
          paymentMethodCode: 'TL',
          amount: rupeesFor(points, sale.booking, rate),
          currencyCode: 'INR',
          installments: 1,
          loyaltyPointsApplied: points,
        },
        redirect: sale.flow.redirect,
      });
      if (data.text !== true) throw wrongOtp;
      return data.bookingResponse;
    });
    yield* put(setLoyaltyPoints(points));
    yield* put(resetOtp());
    yield* put(getCurrentUserInfo());
    pointsNote.keep(booking, points);
    storageUtils.storeSpentBalance(true);
  } catch (failure) {
    if (failure === wrongOtp) yield* spawn(showWrongOtp);
    else yield* put(addError(pointsFailure(failure)));
  }
}
