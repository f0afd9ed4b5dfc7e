import type { OtpPurpose } from '#/types/club';

/** Sent to everybody: here nobody receives a text message. */
export const CODE = '246810';

/** No message reaches a number with this end. */
const DEAD_END = '0000';

export interface SentCode {
  readonly to: string;
  readonly isVerified: boolean;
}

interface Codes {
  readonly codes: Map<OtpPurpose, SentCode>;
}

export const isReachable = (userId: string) => !userId.endsWith(DEAD_END);

const digits = (userId: string) => userId.replace(/\D/g, '');

export function sendCode({ codes }: Codes, purpose: OtpPurpose, userId: string) {
  if (!isReachable(userId)) return false;
  codes.set(purpose, { to: digits(userId), isVerified: false });
  return true;
}

/** Whether it is the code that was last sent for this purpose, and to this number. */
export function verifyCode({ codes }: Codes, purpose: OtpPurpose, userId: string, code: string) {
  const to = digits(userId);
  if (codes.get(purpose)?.to !== to || code !== CODE) return false;
  codes.set(purpose, { to, isVerified: true });
  return true;
}

export const isVerified = ({ codes }: Codes, purpose: OtpPurpose) => codes.get(purpose)?.isVerified ?? false;

/** A verified code is good for one thing done with it. */
export function spendCode({ codes }: Codes, purpose: OtpPurpose, userId: string) {
  const sent = codes.get(purpose);
  if (!sent?.isVerified || sent.to !== digits(userId)) return false;
  return codes.delete(purpose);
}
