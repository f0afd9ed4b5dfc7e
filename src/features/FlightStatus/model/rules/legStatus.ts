import type { FlightStatusLeg, TimeZones } from '#/types/flightStatus';
import type { LegStatusWord } from '#/utils/booking/legStatus';
import { dateUtils } from '#/utils/dateUtils';
import { stationInstant } from '#/utils/stationTime';

export const isCancelled = ({ Operationalstatus }: FlightStatusLeg) => Operationalstatus === 'Cancelled';

/** NaN for a missing time, which is neither before nor after any other. */
const instantOf = (time: string | undefined, offset: number) =>
  time ? stationInstant(time, offset).getTime() : Number.NaN;

type Instants = Readonly<Record<'STD' | 'ETD' | 'ATD' | 'STA' | 'ETA' | 'ATA', number>>;

function DepartureStatus({ STD, ETD, ATD }: Instants, now: number): LegStatusWord | undefined {
  const delay = dateUtils.differenceInMinutes(ETD, STD);
  if (now < ETD || now < STD) {
    if (Number.isNaN(delay)) return undefined;
    return delay === 0 ? 'On Time' : 'Rescheduled';
  }
  return now > ATD || now > STD ? 'Departed' : undefined;
}

function ArrivalStatus({ STD, ETD, STA, ETA, ATA }: Instants, now: number): LegStatusWord | undefined {
  const delay = dateUtils.differenceInMinutes(ETA, STA);
  if (now < ETD || now < STD) return delay ? 'Rescheduled' : 'On Time';
  if (now < ETA) {
    if (delay === 0) return 'On Time';
    return delay > 0 ? 'Rescheduled' : undefined;
  }
  return now > ATA ? 'Arrived' : undefined;
}

/** Where a leg stands: by its arrival once it has landed, until then by its departure. */
export function legStatus(leg: FlightStatusLeg, timeZones: TimeZones, now = new Date()): LegStatusWord | undefined {
  if (isCancelled(leg)) return 'Cancelled';
  const [from, to] = [timeZones[leg.DepStation], timeZones[leg.ArrStation]];
  if (from === undefined || to === undefined) return undefined; // nobody knows when its times are
  const instants = {
    STD: instantOf(leg.STD, from),
    ETD: instantOf(leg.ETD, from),
    ATD: instantOf(leg.ATD, from),
    STA: instantOf(leg.STA, to),
    ETA: instantOf(leg.ETA, to),
    ATA: instantOf(leg.ATA, to),
  };
  return (leg.ATA ? ArrivalStatus : DepartureStatus)(instants, now.getTime());
}

/** Minutes on the ground between two legs. Both times are of one station. */
export function layover(leg: FlightStatusLeg, next: FlightStatusLeg, timeZones: TimeZones, now = new Date()) {
  const status = legStatus(leg, timeZones, now);
  const nextStatus = legStatus(next, timeZones, now) ?? status;
  const lands = status === 'Rescheduled' ? leg.ETA : leg.STA;
  const leaves = nextStatus === 'Rescheduled' ? next.ETD : next.STD;
  return dateUtils.differenceInMinutes(instantOf(leaves, 0), instantOf(lands, 0));
}
