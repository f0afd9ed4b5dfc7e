import type { BoardingPass, BoardingPassSegment, JourneyPasses } from '#/types/boardingPass';
import { DESIGNATOR, IDENTIFIER, NAME } from './flights';
import { listOf, needed, oneOrMore, readableOf, record } from './reading';

const readSegment = record<BoardingPassSegment>({
  designator: DESIGNATOR,
  identifier: IDENTIFIER,
  international: false,
  hasInfant: false,
  departureGate: (received) => (received ? String(received) : null),
  boardingTime: '',
  legs: listOf(record<BoardingPassSegment['legs'][number]>({ ssrs: [], boarding: {} })),
});

/** What is read at the gate can't be made up. */
const readPass = record<BoardingPass>({
  qrCodeData: needed,
  passengerKey: needed,
  passenger: { name: NAME, dateOfBirth: null },
  segments: oneOrMore(readSegment),
});

export const readPassesAnswer = record<{ readonly data: JourneyPasses }>({
  data: { recordLocator: '', boardingPasses: readableOf(readPass) },
});
