import { useEffect, useRef, useState } from 'react';
import { isRightCode, sendOtp, verifyOtp } from '#/api/accounts';
import { thisPage } from '#/platform/navigation';
import type { OtpPurpose, OtpRequest } from '#/types/club';
import { MINUTE, SECOND } from '#/utils/durations';
import { isUnanswered, NO_ANSWER } from '#/utils/errorItem';

const LIFETIME = 3 * MINUTE;
/** Time for the message to arrive. */
const TIME_TO_RESEND = 10 * SECOND;

const templates = { CHANGEBOOKING: 5, CANCELBOOKING: 4, UPDATECONTACTS: 34 } satisfies Partial<
  Record<OtpPurpose, number>
>;

type Purpose = keyof typeof templates;

const tellFailure = (failure: unknown, otherwise: string) =>
  isUnanswered(failure) ? `${NO_ANSWER.title}. ${NO_ANSWER.description}.` : otherwise;

/** How old the code is, looked at every second until it has expired. */
function useAge(sentAt: number | undefined) {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    if (sentAt === undefined) return;
    setNow(Date.now());
    const timer = setInterval(() => {
      setNow(Date.now());
      if (Date.now() - sentAt > LIFETIME) clearInterval(timer);
    }, SECOND);
    return () => clearInterval(timer);
  }, [sentAt]);
  return sentAt === undefined ? 0 : Math.max(now - sentAt, 0);
}

/** A code that proves whose a mobile number is: it is sent, expires, can be sent again, and is verified. */
export function useOneTimeCode(purpose: Purpose) {
  const [sent, setSent] = useState<{ readonly at: number; readonly isAgain: boolean }>();
  const [message, setMessage] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  const isWaiting = useRef(false);
  const age = useAge(sent?.at);

  /** One request at a time; whoever has left the page meanwhile has given up. */
  async function ask(request: () => Promise<string>) {
    if (isWaiting.current) return false;
    isWaiting.current = true;
    const page = thisPage();
    setIsBusy(true);
    const refusal = await request();
    isWaiting.current = false;
    setIsBusy(false);
    setMessage(refusal);
    return refusal === '' && page.shows();
  }

  const send = (request: Omit<OtpRequest, 'smsType' | 'templateId'>) =>
    ask(async () => {
      const failed = 'Unable to send OTP. Please try again.';
      try {
        const answer = await sendOtp({ smsType: purpose, templateId: templates[purpose], ...request });
        if (answer?.status !== 'SUCCESS') return answer?.message || answer?.data?.text || failed;
        setSent({ at: Date.now(), isAgain: sent !== undefined });
        return '';
      } catch (failure) {
        return tellFailure(failure, failed);
      }
    });

  /** What else the request holds is for the backend's own messages. */
  const verify = (request: { readonly otp: string; readonly userId: string; readonly email?: string }) =>
    ask(async () => {
      try {
        const answer = await verifyOtp({ smsType: purpose, ...request });
        return isRightCode(answer) ? '' : 'Invalid OTP, Please enter 6 digits OTP';
      } catch (failure) {
        return tellFailure(failure, 'The OTP could not be verified. Please try again.');
      }
    });

  return {
    isSent: sent !== undefined,
    isSentAgain: sent?.isAgain ?? false,
    /** Why the last step failed. */
    message,
    isBusy,
    timeLeft: LIFETIME - age,
    canResend: age > TIME_TO_RESEND,
    send,
    verify,
  };
}

export type OneTimeCode = ReturnType<typeof useOneTimeCode>;
