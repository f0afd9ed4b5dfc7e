import { DAY } from '#/utils/durations';
import { localTime } from './domain/time';

const INDIA = 330;

export interface WonVoucher {
  readonly number: string;
  readonly offerId: string;
  readonly amount: number;
  readonly currency: string;
}

export interface Player {
  readonly email: string;
  readonly mobile: string;
}

interface Try extends Player {
  readonly gameId: string;
  readonly time: Date;
  readonly voucher?: WonVoucher;
}

const isSameEmail = (one: Player, other: Player) => one.email.toLowerCase() === other.email.toLowerCase();

export const isSamePlayer = (one: Player, other: Player) => isSameEmail(one, other) && one.mobile === other.mobile;

const dayOf = (time: Date) => localTime(time, INDIA).slice(0, 10);

/** What all visitors have played and won: on phones the game runs in a web view, with a session of its own. */
export class GameBook {
  private readonly tries: Try[] = [];
  private readonly used = new Set<string>();

  /** Within the last day, also under another e-mail address or mobile number. */
  triesOf(player: Player, now: Date) {
    return this.tries.filter(
      (one) => (isSameEmail(one, player) || one.mobile === player.mobile) && now.getTime() - one.time.getTime() < DAY,
    );
  }

  add(played: Try) {
    this.tries.push(played);
  }

  countToday(offerId: string, now: Date) {
    return this.tries.filter(({ voucher, time }) => voucher?.offerId === offerId && dayOf(time) === dayOf(now)).length;
  }

  /** A voucher lasts for a day, and pays once. */
  findVoucher(voucherNumber: string, now: Date) {
    const found = this.tries.find(({ voucher }) => voucher?.number === voucherNumber);
    if (!found?.voucher) return undefined;
    const isActive = !this.used.has(voucherNumber) && now.getTime() - found.time.getTime() < DAY;
    return { amount: found.voucher.amount, isActive };
  }

  markVoucher(voucherNumber: string, isUsed: boolean) {
    if (isUsed) this.used.add(voucherNumber);
    else this.used.delete(voucherNumber);
  }
}
