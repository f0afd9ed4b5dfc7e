import type { Committed, TravellerDobEntry } from '#/types/addons';
import { noteOfSale } from '#/utils/noteOfSale';
import { CHOSEN, COMMITTED, INSURANCE_OPTED, INSURED_TRAVELLERS } from '#/utils/storageKeys';
import type { Choices } from './rules/choicesOf';

/** What the booking held at its last commit: the payment page may have changed it since. */
export const committedNote = noteOfSale<Committed>(COMMITTED);

/** What isn't sent yet. */
export const choicesNote = noteOfSale<Choices>(CHOSEN);

/** Whether the insurance was taken. */
export const insuranceNote = noteOfSale<boolean>(INSURANCE_OPTED);

/** With the birth dates that were entered for the insurance. */
export const insuredTravellersNote = noteOfSale<readonly TravellerDobEntry[]>(INSURED_TRAVELLERS);
