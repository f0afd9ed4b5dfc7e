/*
 * Holds the wording of the seat page: the questions that can interrupt a tap, two notices and the
 * header texts for the wide layout.
 */
import type { SeatQuestion } from '../model/rules/seats/seatTap';

/**
 * The Record type demands an entry for each SeatQuestion, so a question added to the rules does
 * not compile until it has its texts here. The keys are the step names that useSeatTap hands out,
 * and "yes" is the label of the confirming button.
 */
export const QUESTIONS: Readonly<Record<SeatQuestion, { title: string; description: string; yes: string }>> = {
  giveUpEmptySeats: {
    title: 'Unassign Seat',
    description:
      'You’ve selected an entire row for this passenger. If you select another seat the previous row selection will be removed. Do you wish to continue?',
    yes: 'Yes',
  },
  leaveTarlaMax: {
    title: 'Hang on!',
    description:
      'You have already selected a TarlaMax seat. If you remove TarlaMax, you will not get our priority services at check-in, boarding and for baggage delivery. Do you wish to continue?',
    yes: 'Yes',
  },
  leaveCombo: {
    title: 'TarlaPlus',
    description: 'Since you have chosen TarlaPlus, TarlaMax product will be removed. Please confirm to continue?',
    yes: 'Confirm',
  },
};

/**
 * A title and a description without a "yes" label, unlike the questions above.
 */
export const EMPTY_SEATS_AT_CHECK_IN = {
  title: 'Empty Adjacent Seats',
  description:
    "Extra Seats are added in the PNR. Please dont't change the seat if you want to retain the Extra Seats. If you choose to change the seat, Extra Seats would be removed and amount paid for them would be forfeit as Extra Seats are non refundable.",
};

export const WHEELCHAIR_ON_TARLA_MAX = {
  title: 'Special service assistance',
  description:
    'Seems you have opted for Special service assistance. With this service, you are not allowed to select the Emergency seats. Please discard the service or change your seat preference to continue with the booking or search with any other fare/flight.',
};

/**
 * Handed to AddonScreen as its "wide" texts, next to the longer title that the page passes
 * separately.
 */
export const WIDE_TEXTS = {
  title: 'Seat Selection',
  subTitle: 'Select the passenger to assign a seat',
  add: 'Select Seat',
};
