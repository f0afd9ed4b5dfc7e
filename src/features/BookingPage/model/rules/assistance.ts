import type { AssistanceOffers, AvailableSsrTable } from '#/types/addons';
import type { Booking, SegmentSsr } from '#/types/booking';
import type { SpecialAssistanceOption } from '#/types/config';
import type { SpecialAssistanceSelection } from '../types';

type Selections = readonly SpecialAssistanceSelection[];
type Kind = NonNullable<SpecialAssistanceOption['subTypes']>[number];

const WHEELCHAIR = 'WCHR';

/** Where the offers of each kind of help stand. */
const groups: Readonly<Record<string, AssistanceOffers | undefined>> = {
  BLND: 'visuallyImpaired',
  BLNE: 'visuallyImpairedEscorted',
  BLNU: 'visuallyImpairedUnEscorted',
  DEAF: 'hearingImpaired',
  MUTE: 'speechImpaired',
  WCHR: 'wheelChair',
};

/** Nothing for help that the app doesn't know. */
function offersOf(offers: AvailableSsrTable, ssrCode: string) {
  const group = groups[ssrCode];
  return Object.values((group && offers[group]) ?? {});
}

export const isOffered = (offers: AvailableSsrTable, { ssrCode }: SpecialAssistanceOption) =>
  offersOf(offers, ssrCode).some(({ ssrs }) => ssrs.length > 0);

/** Whether the passengers may choose the kind: some are counted, and the journey with the fewest of them decides. */
export function isKindLeft(offers: AvailableSsrTable, option: SpecialAssistanceOption, kind: Kind, chosen: Selections) {
  const group = offersOf(offers, option.ssrCode === WHEELCHAIR ? WHEELCHAIR : kind.ssrCode);
  const offered = group.map(({ ssrs }) => ssrs.find(({ ssrCode }) => ssrCode === kind.ssrCode));
  if (!offered.some(Boolean)) return false;
  const taken = chosen.filter(({ subType }) => subType?.ssrCode === kind.ssrCode).length;
  const left = Math.min(...offered.map((offer) => offer?.available ?? Number.POSITIVE_INFINITY));
  return !kind.checkAvailability || taken < left;
}

const find = (selections: Selections, { label }: SpecialAssistanceOption) =>
  selections.find((selection) => selection.label === label);

/** The first kind and the first reason hold until others are chosen. */
const newSelection = ({ label, ssrCode, subTypes, reasons }: SpecialAssistanceOption): SpecialAssistanceSelection => ({
  label,
  ssrCode,
  subType: subTypes?.[0],
  reason: reasons?.[0]?.label,
  comment: '',
});

/** The passenger's wishes after one of them was ticked, unticked or described. */
export const toggleAssistance = (selections: Selections, option: SpecialAssistanceOption): Selections =>
  find(selections, option)
    ? selections.filter(({ label }) => label !== option.label)
    : [...selections, newSelection(option)];

export const describeAssistance = (
  selections: Selections,
  option: SpecialAssistanceOption,
  change: Partial<SpecialAssistanceSelection>,
): Selections =>
  selections.map((selection) => (selection.label === option.label ? { ...selection, ...change } : selection));

/** An SSR as it is to be on the booking. */
type WantedSsr = Pick<SegmentSsr, 'ssrCode' | 'note'>;

const remark = (label: string, comment: string) => (comment ? `${label} remark;${comment}` : '');

/** A wheelchair is one SSR, of its kind; the blind have one beside that of their kind. */
function ssrsOf({ label, ssrCode, subType, reason, comment }: SpecialAssistanceSelection): readonly WantedSsr[] {
  const own = { ssrCode, note: remark(label, comment) };
  if (!subType) return [own];
  const kind = { ssrCode: subType.ssrCode, note: reason ? `${reason};${comment}` : remark(subType.label, comment) };
  return ssrCode === WHEELCHAIR ? [kind] : [own, kind];
}

/** Takes apart the notes that `ssrsOf` writes. */
function readNote(note: string | null, { reasons = [] }: SpecialAssistanceOption) {
  const [first = '', ...rest] = note?.split(';') ?? [];
  if (rest.length === 0) return { comment: first };
  return { reason: reasons.find(({ label }) => label === first)?.label, comment: rest.join(';') };
}

const ssrsOn = ({ journeys }: Booking, passengerKey: string) =>
  journeys.map(({ journeyKey, segments }) => {
    const ssrs = segments.flatMap((segment) => segment.passengerSegment[passengerKey]?.ssrs ?? []);
    return { journeyKey, ssrs: [...new Map(ssrs.map((ssr) => [ssr.ssrKey, ssr])).values()] };
  });

const codesOf = ({ ssrCode, subTypes = [] }: SpecialAssistanceOption) => [
  ssrCode,
  ...subTypes.map((kind) => kind.ssrCode),
];

/** What the booking holds for the passenger, each kind of help as it is on the first journey that has it. */
export function bookedAssistance(
  booking: Booking,
  passengerKey: string,
  options: readonly SpecialAssistanceOption[],
): Selections {
  const journeys = ssrsOn(booking, passengerKey).map(({ ssrs }) => ssrs);
  return options.flatMap((option) => {
    const { label, ssrCode, subTypes = [] } = option;
    const codes = codesOf(option);
    const ssrs = journeys.find((held) => held.some((ssr) => codes.includes(ssr.ssrCode))) ?? [];
    const subType = subTypes.find((kind) => ssrs.some((ssr) => ssr.ssrCode === kind.ssrCode));
    const ssr = ssrs.find((held) => held.ssrCode === (subType?.ssrCode ?? ssrCode));
    return ssr ? { label, ssrCode, subType, reason: undefined, ...readNote(ssr.note, option) } : [];
  });
}

const isSame = (one: WantedSsr, other: WantedSsr) =>
  one.ssrCode === other.ssrCode && (one.note ?? '') === (other.note ?? '');

/** What the passenger has too much and too little of on each journey. SSRs with other codes don't count. */
export function compareSsrs(
  booking: Booking,
  passengerKey: string,
  codes: readonly string[],
  wantedOn: (journeyKey: string, held: readonly SegmentSsr[]) => readonly WantedSsr[],
) {
  const journeys = ssrsOn(booking, passengerKey).map(({ journeyKey, ssrs }) => {
    const held = ssrs.filter(({ ssrCode }) => codes.includes(ssrCode));
    return { journeyKey, held, wanted: wantedOn(journeyKey, held) };
  });
  return {
    deleted: journeys.flatMap(({ held, wanted }) => held.filter((ssr) => !wanted.some((one) => isSame(one, ssr)))),
    missing: journeys.flatMap(({ journeyKey, held, wanted }) =>
      wanted
        .filter((one) => !held.some((ssr) => isSame(one, ssr)))
        .map(({ ssrCode, note }) => ({ ssrCode, note: note ?? '', journeyKey, passengerKey })),
    ),
  };
}

type Missing = ReturnType<typeof compareSsrs>['missing'];

/** The key by which the passenger's help is ordered; undefined where it isn't offered. */
const ssrKeyOf = (offers: AvailableSsrTable, journeyKey: string, passengerKey: string, code: string) =>
  Object.values(groups)
    .flatMap((group) => (group && offers[group]?.[journeyKey]?.ssrs) ?? [])
    .find(({ ssrCode }) => ssrCode === code)?.passengersAvailability[passengerKey]?.ssrKey;

/** What is not offered can't be ordered. */
export const orderSsrs = (missing: Missing, offers: AvailableSsrTable) =>
  missing.flatMap(({ journeyKey, ...ssr }) => {
    const ssrKey = ssrKeyOf(offers, journeyKey, ssr.passengerKey, ssr.ssrCode);
    return ssrKey ? { ...ssr, ssrKey } : [];
  });

/**
 * What has to be taken from the booking and added to it for the passenger to have what they ask for. What they left as it
 * was stays on each journey as it is booked, and other details of it count where it is booked and can be had again.
 */
export function assistanceChanges(
  booking: Booking,
  offers: AvailableSsrTable,
  options: readonly SpecialAssistanceOption[],
  passengerKey: string,
  selections: Selections,
) {
  const booked = bookedAssistance(booking, passengerKey, options);
  const changes = options.map((option) => {
    const before = find(booked, option);
    const after = find(selections, option);
    const wanted = after ? ssrsOf(after) : [];
    const isUnchanged = before && JSON.stringify(ssrsOf(before)) === JSON.stringify(wanted);
    return compareSsrs(booking, passengerKey, codesOf(option), (journeyKey, held) => {
      const canBeHad = wanted.every(
        (one) => held.some((ssr) => isSame(one, ssr)) || ssrKeyOf(offers, journeyKey, passengerKey, one.ssrCode),
      );
      return isUnchanged || (before && (held.length === 0 || !canBeHad)) ? held : wanted;
    });
  });
  return {
    deleted: changes.flatMap(({ deleted }) => deleted),
    added: orderSsrs(
      changes.flatMap(({ missing }) => missing),
      offers,
    ),
  };
}
