import type { Fare, PassengerTypeCode } from '#/types/booking';

/** Bookings that every visitor finds from the start; the README lists them. */
export interface SampleBooking {
  readonly recordLocator: string;
  readonly trips: readonly SampleTrip[];
  readonly travellers: readonly SampleTraveller[];
  readonly infant?: SamplePerson;
  readonly state?: 'checked in' | 'cancelled' | 'without journeys' | 'on hold' | 'on hold without names';
  readonly extras?: SampleExtras;
  /** Made an hour ago. */
  readonly isNew?: boolean;
  /** The agency that sold it. */
  readonly agent?: { readonly organizationCode: string; readonly agentCode: string };
  /** The special fare that it was searched with. */
  readonly category?: string;
  /** In place of the fare's own. */
  readonly classes?: Partial<Pick<Fare, 'classOfService' | 'productClass'>>;
  readonly hidesPrices?: boolean;
  /** Rupees without it. */
  readonly currency?: string;
  /** Where its key leads on. */
  readonly redirectTo?: string;
  /** Pays for the cancellation of one flight. */
  readonly cancellationVoucher?: string;
  /** What whoever wants to cancel a flight is told. */
  readonly changeRefusal?: string;
}

type SampleTrip = {
  readonly from: string;
  readonly to: string;
  readonly changesPlanes?: boolean;
  /** After a change of planes the second flight doesn't leave. */
  readonly isConnectionCancelled?: boolean;
  /** Minutes that it is late. */
  readonly delay?: number;
  /** Minutes left to change planes, for the first flight is late. */
  readonly timeToChange?: number;
  /** Minutes by which the airline has moved it. */
  readonly movedBy?: number;
  /** By the airline, which has paid it back. */
  readonly isCancelled?: boolean;
} & (
  | {
      /** Counted from today. */
      readonly inDays: number;
    }
  | {
      /** It is the first journey that leaves so late. */
      readonly inHours: number;
    }
  | {
      /** A flight of its own, which is always at the same point of its way. */
      readonly inMinutes: number;
    }
);

export interface SamplePerson {
  readonly title: string;
  readonly first: string;
  readonly last: string;
  readonly dateOfBirth: string;
}

export interface SampleTraveller extends SamplePerson {
  readonly type: PassengerTypeCode;
  /** Of the member whose list has the bookings. */
  readonly memberNumber?: string;
}

/** Sold to every traveller on every journey. */
export interface SampleExtras {
  /** They sit side by side in this row. */
  readonly row?: number;
  readonly ssrCodes?: readonly string[];
  /** Both in rupees. */
  readonly insurance?: number;
  readonly tarlaCredit?: number;
}

const priya: SampleTraveller = {
  title: 'MS',
  first: 'Priya',
  last: 'Sharma',
  dateOfBirth: '1988-04-16',
  type: 'ADT',
  memberNumber: '5000100001',
};
const dev: SampleTraveller = { title: 'MR', first: 'Dev', last: 'Sharma', dateOfBirth: '1986-09-03', type: 'ADT' };
const asha: SampleTraveller = { title: 'MS', first: 'Asha', last: 'Sharma', dateOfBirth: '2017-02-11', type: 'CHD' };
const kamla: SampleTraveller = {
  title: 'MRS',
  first: 'Kamla',
  last: 'Sharma',
  dateOfBirth: '1955-06-30',
  type: 'SNCT',
};

const arjun: SampleTraveller = { title: 'MR', first: 'Arjun', last: 'Mehta', dateOfBirth: '1990-12-01', type: 'ADT' };
const kavya: SampleTraveller = { title: 'MS', first: 'Kavya', last: 'Nair', dateOfBirth: '1992-07-22', type: 'ADT' };

/** Younger than two on all flights. */
const infantOf = (year: number): SamplePerson => ({
  title: 'MR',
  first: 'Veer',
  last: 'Sharma',
  dateOfBirth: `${year}-05-20`,
});

export const sampleBookings = (year: number): readonly SampleBooking[] => [
  { recordLocator: 'ONEWAY', trips: [{ from: 'DEL', to: 'BOM', inDays: 12 }], travellers: [priya] },
  {
    recordLocator: 'RETURN',
    trips: [
      { from: 'DEL', to: 'GOI', inDays: 20 },
      { from: 'GOI', to: 'DEL', inDays: 25 },
    ],
    travellers: [priya, dev],
  },
  {
    recordLocator: 'CHANGE',
    trips: [{ from: 'JAI', to: 'COK', inDays: 16, changesPlanes: true }],
    travellers: [priya, kamla],
  },
  {
    recordLocator: 'FAMILY',
    trips: [
      { from: 'BOM', to: 'DEL', inDays: 30 },
      { from: 'DEL', to: 'BOM', inDays: 37 },
    ],
    travellers: [priya, dev, asha],
    infant: infantOf(year - 1),
  },
  {
    recordLocator: 'ABROAD',
    trips: [
      { from: 'DEL', to: 'DXB', inDays: 40 },
      { from: 'DXB', to: 'DEL', inDays: 47 },
    ],
    travellers: [priya, dev],
  },
  {
    recordLocator: 'EXTRAS',
    trips: [{ from: 'BLR', to: 'DEL', inDays: 9 }],
    travellers: [priya, dev],
    extras: { row: 12, ssrCodes: ['VGML', 'EB05', 'PCBF'], insurance: 249 },
  },
  { recordLocator: 'OPENED', trips: [{ from: 'DEL', to: 'BLR', inDays: 1 }], travellers: [priya, dev] },
  {
    recordLocator: 'CHCKIN',
    trips: [{ from: 'BOM', to: 'BLR', inDays: 1 }],
    travellers: [priya, dev],
    extras: { row: 8 },
    state: 'checked in',
  },
  {
    recordLocator: 'FAMOPN',
    trips: [
      { from: 'JAI', to: 'COK', inHours: 4, changesPlanes: true },
      { from: 'COK', to: 'JAI', inHours: 28, changesPlanes: true },
    ],
    travellers: [priya, dev, asha],
    infant: infantOf(year - 1),
  },
  {
    recordLocator: 'ROWONE',
    trips: [{ from: 'DEL', to: 'BOM', inHours: 4 }],
    travellers: [dev, asha],
    extras: { row: 1 },
  },
  { recordLocator: 'SINGLE', trips: [{ from: 'DEL', to: 'BOM', inHours: 4 }], travellers: [priya] },
  {
    recordLocator: 'GULFGO',
    trips: [
      { from: 'DEL', to: 'DXB', inHours: 4 },
      { from: 'DXB', to: 'DEL', inHours: 24 },
    ],
    travellers: [priya, dev, asha],
  },
  {
    recordLocator: 'GULFAM',
    trips: [
      { from: 'DEL', to: 'DXB', inDays: 1 },
      { from: 'DXB', to: 'DEL', inDays: 9 },
    ],
    travellers: [priya, dev, asha],
    infant: infantOf(year - 1),
  },
  {
    recordLocator: 'STNDBY',
    trips: [{ from: 'DEL', to: 'BOM', inHours: 4 }],
    travellers: [priya, dev],
    classes: { classOfService: 'Z', productClass: 'ZD' },
  },
  { recordLocator: 'MINOR1', trips: [{ from: 'DEL', to: 'BOM', inHours: 4 }], travellers: [asha], category: 'UNMR' },
  {
    recordLocator: 'HALFWY',
    trips: [{ from: 'JAI', to: 'COK', inHours: 4, changesPlanes: true, isConnectionCancelled: true }],
    travellers: [priya, dev],
  },
  { recordLocator: 'ONHOLD', trips: [{ from: 'DEL', to: 'SXR', inDays: 28 }], travellers: [priya], state: 'on hold' },
  {
    recordLocator: 'NONAME',
    trips: [{ from: 'DEL', to: 'GOI', inDays: 26 }],
    travellers: [priya, dev],
    state: 'on hold without names',
  },
  { recordLocator: 'CANCEL', trips: [{ from: 'DEL', to: 'PNQ', inDays: 15 }], travellers: [priya], state: 'cancelled' },
  {
    recordLocator: 'NOTHNG',
    trips: [{ from: 'DEL', to: 'CCU', inDays: 18 }],
    travellers: [priya],
    state: 'without journeys',
  },
  {
    recordLocator: 'LATEFL',
    trips: [
      { from: 'DEL', to: 'GOI', inDays: 10, delay: 45 },
      { from: 'GOI', to: 'DEL', inDays: 14, isCancelled: true },
    ],
    travellers: [priya],
  },
  {
    recordLocator: 'MISSED',
    trips: [{ from: 'JAI', to: 'COK', inDays: 11, changesPlanes: true, timeToChange: 10 }],
    travellers: [priya],
  },
  {
    recordLocator: 'MIDWAY',
    trips: [
      { from: 'DEL', to: 'GOI', inDays: -2 },
      { from: 'GOI', to: 'DEL', inDays: 4 },
    ],
    travellers: [priya, dev],
  },
  {
    recordLocator: 'VIAHYD',
    trips: [{ from: 'DEL', to: 'TIR', inDays: 1, delay: 115 }],
    travellers: [priya, dev],
  },
  { recordLocator: 'RETIME', trips: [{ from: 'DEL', to: 'PNQ', inDays: 13, movedBy: 95 }], travellers: [priya] },
  { recordLocator: 'HIDDEN', trips: [{ from: 'DEL', to: 'HYD', inDays: 16 }], travellers: [priya], hidesPrices: true },
  { recordLocator: 'TAKOFF', trips: [{ from: 'DEL', to: 'BLR', inMinutes: -30 }], travellers: [priya] },
  { recordLocator: 'LANDED', trips: [{ from: 'BOM', to: 'DEL', inMinutes: -200 }], travellers: [priya] },
  {
    recordLocator: 'DIRHAM',
    trips: [{ from: 'DXB', to: 'BOM', inDays: 33 }],
    travellers: [priya],
    currency: 'AED',
    redirectTo: '/trips/details?pnr=DIRHAM&last=Sharma',
  },
  {
    recordLocator: 'GROUPS',
    trips: [{ from: 'DEL', to: 'BLR', inHours: 4 }],
    travellers: [priya, dev, arjun, kavya],
    classes: { classOfService: 'G' },
  },
  {
    recordLocator: 'AGENCY',
    trips: [
      { from: 'DEL', to: 'BOM', inDays: 24 },
      { from: 'BOM', to: 'DEL', inDays: 29 },
    ],
    travellers: [priya, dev],
    extras: { row: 14, ssrCodes: ['VGML'] },
    agent: { organizationCode: 'SKYTRVL', agentCode: 'SKY0042' },
  },
  {
    recordLocator: 'GOVTWO',
    trips: [{ from: 'DEL', to: 'BOM', inDays: 22 }],
    travellers: [priya, dev],
    category: 'GE',
  },
  { recordLocator: 'ONLEAV', trips: [{ from: 'DEL', to: 'GOI', inDays: 23 }], travellers: [priya], category: 'S' },
  { recordLocator: 'NEWBKG', trips: [{ from: 'DEL', to: 'BOM', inDays: 17 }], travellers: [priya], isNew: true },
  {
    recordLocator: 'FRIEND',
    trips: [{ from: 'DEL', to: 'GOI', inDays: 21 }],
    travellers: [priya, dev, arjun, kavya],
    classes: { productClass: 'XB' },
  },
  {
    recordLocator: 'BUSNSS',
    trips: [{ from: 'DEL', to: 'BOM', inDays: 22 }],
    travellers: [priya, dev],
    classes: { classOfService: 'C', productClass: 'BC' },
  },
  {
    recordLocator: 'CHKTWO',
    trips: [{ from: 'JAI', to: 'COK', inDays: 1, changesPlanes: true }],
    travellers: [priya, dev],
    state: 'checked in',
  },
  {
    recordLocator: 'NOSEAT',
    trips: [{ from: 'DEL', to: 'DHM', inDays: 19 }],
    travellers: [priya, dev],
    infant: infantOf(year - 1),
  },
  {
    recordLocator: 'VOUCHR',
    trips: [
      { from: 'DEL', to: 'GOI', inDays: 21 },
      { from: 'GOI', to: 'DEL', inDays: 27 },
    ],
    travellers: [priya],
    cancellationVoucher: 'TFCV100250',
  },
  {
    recordLocator: 'CREDIT',
    trips: [{ from: 'DEL', to: 'BOM', inDays: 17 }],
    travellers: [priya, dev],
    extras: { tarlaCredit: 399 },
  },
  {
    recordLocator: 'CLOSED',
    trips: [{ from: 'DEL', to: 'BOM', inDays: 8 }],
    travellers: [priya],
    changeRefusal: 'nsk-server:AuthorizationFlightCancelChangeNotAllowed',
  },
  {
    recordLocator: 'ALLSET',
    trips: [{ from: 'DEL', to: 'BLR', inDays: 8 }],
    travellers: [priya],
    changeRefusal: 'nsk-server:Not authorized',
  },
  {
    recordLocator: 'ABOARD',
    trips: [{ from: 'DEL', to: 'HYD', inDays: 8 }],
    travellers: [priya],
    changeRefusal: 'nsk-server:LiftStatusNotDefault',
  },
  { recordLocator: 'FLOWN1', trips: [{ from: 'DEL', to: 'HYD', inDays: -21 }], travellers: [priya, dev] },
  { recordLocator: 'FLOWN2', trips: [{ from: 'DEL', to: 'BOM', inDays: -100 }], travellers: [priya] },
  { recordLocator: 'FLOWN3', trips: [{ from: 'BOM', to: 'DEL', inDays: -200 }], travellers: [priya] },
];
