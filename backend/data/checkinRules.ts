/*
 * Supplies the texts of check-in as one object: each list of sentences is joined into a single
 * string, and the opening hours and the gate closing text are imported, so this file holds no
 * second copy of either.
 */
import type { CheckinRules } from '#/types/checkin';
import { GATES_CLOSE } from '#/utils/booking/checkIn';
import { checkinHours } from '../domain/checkinWindow';

/**
 * The declaration puts one sentence on each line; the information has a blank line between
 * paragraphs, so an entry must not contain one itself.
 */
export const checkinRules: CheckinRules = {
  covidQuestions: [
    'I declare for myself and for all who check in with me:',
    'Nobody of us has a fever, a cough or difficulty in breathing.',
    'Nobody of us has been told to stay in quarantine.',
    'We will tell the crew at once if somebody feels ill on the way.',
  ].join('\n'),
  checkinInfoText: [
    checkinHours,
    'Please hand in your bags at the airport at least 60 minutes before departure.',
    GATES_CLOSE,
    'Carry a valid photo identity. On flights abroad, carry your passport and visa.',
    'Seats at an emergency exit are for passengers from 15 to 65 years who are able and willing to help.',
  ].join('\n\n'),
};
