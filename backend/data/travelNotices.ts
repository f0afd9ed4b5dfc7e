import type { TravelNotice } from '#/types/config';

const saudiArabia: TravelNotice = {
  header: 'Before you fly to Saudi Arabia',
  headnotepara1:
    'Visitors need a confirmed stay, booked through one of the agencies below. Read more at https://www.velora.example/saudi-arabia.',
  listPoints1: ['A passport that is valid for six months', 'A printed visa', 'A return ticket'],
  footerNote: 'Without these papers you cannot board.',
};

/** What travellers to a station must know before they board. */
export const travelNotices: Readonly<Record<string, TravelNotice>> = {
  DXB: {
    header: 'Before you fly to Dubai',
    headnotepara1: '',
    subHeader: 'Your papers are checked before you board.',
    subHeader1: 'Please have these ready at the airport:',
    listPoints: [
      'A passport that is valid for six months from the day of arrival',
      'A visa, or the approval of one. See https://www.velora.example/dubai-visa.',
      'A return ticket, if you visit',
    ],
    footerNote: 'Without these papers you cannot board.',
  },
  RUH: saudiArabia,
  JED: saudiArabia,
};
