import type { Booking } from '#/types/booking';
import type { SoldSale } from '#/types/storage';
import { isStillDue, saleOf } from './booking/saleOf';
import { HOUR } from './durations';
import { startWrite } from './startWrite';
import { storage } from './storage';
import type { KeyOf } from './storageKeys';

interface Note<T> {
  readonly sale: SoldSale;
  readonly value: T;
}

/**
 * What the tab remembers of a sale beside its booking. The sale's name lies with it: another sale reads nothing, so that
 * nobody has to clear it.
 */
export const noteOfSale = <T>(key: KeyOf<'note'>) => ({
  keep(booking: Booking, value: T) {
    startWrite(storage.save({ key, data: { sale: saleOf(booking), value }, expires: HOUR }));
  },
  forget() {
    startWrite(storage.remove(key));
  },
  async find(booking: Booking) {
    // An earlier version of the app may have left a note that names no sale.
    const note = await storage.load<Partial<Note<T>> | null>(key).catch(() => null);
    return note?.sale && isStillDue(note.sale, booking) ? note.value : undefined;
  },
});
