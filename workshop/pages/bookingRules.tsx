/*
 * Puts a set of booking rules to the sample reservations and prints their answers as a table with
 * a row for each reservation. The work is done once, while the module loads: a reservation becomes
 * a booking, its offer is cut down to drinks, and the answers are gathered in rows. Questions that
 * need a flight and a traveller go through askOfFirstFlight, whose answers are merged into the
 * same row. The exported component asks nothing itself and just renders what rows holds.
 */
import { isDrink } from '#/features/Addons/model/rules/meals/drinks';
import type { AvailableSsrTable } from '#/types/addons';
import type { Booking } from '#/types/booking';
import { getDepartureInstant } from '#/utils/booking/flight';
import { TARLA_MAX_CLASSES } from '#/utils/booking/productClasses';
import { marketOf } from '#/utils/booking/segments';
import { getSeatDataFromBookingObject } from '#/utils/booking/soldSeats';
import { toBooking } from '../../backend/domain/bookingRecord';
import { offerTable } from '../../backend/domain/offerTable';
import { sampleReservations } from '../../backend/domain/sampleReservations';
import { isBarOptionAvailable, isTarlaPlusAvailable } from '../addons/bookingOffers';
import { isZeroCancellationAvailable } from '../addons/zeroCancellation';
import {
  getSSRCodesFromCheckingInAddonsPage,
  getWebCheckinBack,
  getWebCheckinPassengers,
  isCheckInBaggageSoldForJourney,
  isCheckinable,
} from '../bookingRules/checkIn';
import {
  getConvertDecimal,
  hasUpcomingJourney,
  isBookingInModifyFlow,
  isBookingSaved,
} from '../bookingRules/classification';
import { selectPrimaryPassengerFromBooking } from '../bookingRules/passengers';
import { extractCorporateFareData, isProductExist } from '../bookingRules/productClasses';
import { isAllSeatSelected, isAnyPassengerHasSelectedSeat } from '../bookingRules/seats';
import { isBarSSRSold, isMealSSRSold, isSSRSoldHotMeals } from '../bookingRules/ssrSold';
import { isBookingPaidPartially } from '../bookingRules/vouchers';

/**
 * One instant serves the samples, the offers and the rules, so the answers of a row can't disagree
 * about the time. A page left open keeps the answers of the moment it was loaded.
 */
const now = new Date();
/**
 * Both meal questions ask about this same code, which lets the columns for chosen and paid be
 * compared.
 */
const MEAL = 'VGML';

/** The stand-in sells drinks among the meals. */
const drinksOf = ({ meals = {} }: AvailableSsrTable) =>
  Object.fromEntries(Object.entries(meals).map(([key, { ssrs }]) => [key, { ssrs: ssrs.filter(isDrink) }]));

/** What is sold to the first traveller on the first flight, and to all who fly with them. */
function askOfFirstFlight(booking: Booking) {
  // Taking the first item of an empty list gives undefined, and the fallback list does the same
  // for a missing journey. The check below therefore covers a booking without journeys, segments
  // or passengers.
  const [journey] = booking.journeys;
  const [segment] = journey?.segments ?? [];
  const passengers = Object.keys(booking.passengers);
  const [passengerKey] = passengers;
  // An empty object adds nothing when it is spread into the answers, so such a row ends before the
  // nine columns about the first flight.
  if (!journey || !segment || !passengerKey) return {};

  const { journeyKey } = journey;
  const { segmentKey } = segment;
  // The place names a single traveller on the segment, while the selection names the whole party
  // on it. Rules about one person take the first, rules about add-ons and bags the second.
  const place = { journeyKey, segmentKey, passengerKey };
  const selection = [{ journeyKey, segments: [{ segmentKey, passengers }] }];
  // Read once and handed to both seat questions, so they judge the same seats.
  const seats = getSeatDataFromBookingObject(booking);
  return {
    'Time to check in': isCheckinable(getDepartureInstant(booking, journey), now),
    'Seat for somebody': isAnyPassengerHasSelectedSeat(booking, journeyKey, passengers, seats),
    'Seats for all': isAllSeatSelected(booking, passengers, seats, journeyKey),
    'Bags for somebody': isCheckInBaggageSoldForJourney(booking, selection),
    'Add-ons of all': getSSRCodesFromCheckingInAddonsPage(booking, selection).join(', '),
    'Meal chosen': isSSRSoldHotMeals(booking, place, MEAL),
    'Meal paid': isMealSSRSold(booking, place, MEAL),
    'Drink paid': isBarSSRSold(booking, place, ''),
    'TarlaMax fare': isProductExist(booking, journeyKey, segmentKey, TARLA_MAX_CLASSES),
  };
}

/**
 * Reservations without journeys are left out, as they have no first flight to ask about.
 */
const reservations = sampleReservations(now).filter(({ journeys }) => journeys.length > 0);
/**
 * A copy of the first reservation without payments, to show the answers for a booking nobody has
 * paid for. It needs a locator of its own because the locator is the row's React key. Using slice
 * keeps the list empty when there are no reservations.
 */
const unpaid = reservations.slice(0, 1).map((first) => ({ ...first, recordLocator: 'unpaid', payments: [] }));

/**
 * The order of the keys in answers is the order of the columns, and the headings are read from the
 * first row, so a rule added here needs no change to the table. Booleans are printed as yes or no
 * and other answers as they are: a count of 0 shows 0, and a missing first name leaves its cell
 * empty.
 */
const rows = [...unpaid, ...reservations].map((reservation) => {
  const booking = toBooking(reservation, now);
  // The offer is made from the reservation, in its own currency, while the rule that uses it also
  // takes the booking.
  const drinks = drinksOf(offerTable(reservation, reservation.currencyCode, now));
  return {
    recordLocator: reservation.recordLocator,
    route: booking.journeys.map((journey) => marketOf(journey, ' - ')).join(', '),
    answers: {
      Saved: isBookingSaved(booking),
      'Being changed': isBookingInModifyFlow(booking),
      'Still to come': hasUpcomingJourney(booking, now),
      'Main traveller': selectPrimaryPassengerFromBooking(booking)?.first,
      Total: getConvertDecimal(booking.currencyCode, booking.breakdown.totalAmount),
      'TarlaPlus can be offered': isTarlaPlusAvailable(booking),
      'Zero cancellation can be offered': isZeroCancellationAvailable(booking, now),
      'Drinks can be offered': isBarOptionAvailable(booking, drinks, now),
      'Something is paid': isBookingPaidPartially(booking),
      'Companies fare': extractCorporateFareData(booking).corporateFareJourneys.length > 0,
      'Checked in': getWebCheckinPassengers(booking).length,
      'Checked in automatically': Object.values(getWebCheckinBack(booking)).flat().length,
      ...askOfFirstFlight(booking),
    },
  };
});

/**
 * The const assertion keeps 'left' a literal type, which the style prop asks for; a plain string
 * would not compile.
 */
const cell = { padding: '6px 12px', borderBottom: '1px solid #ddd', textAlign: 'left' } as const;

/** What rules that no screen asks say of each sample booking. */
export default () => (
  <div style={{ overflowX: 'auto' }}>
    <table style={{ borderCollapse: 'collapse', fontSize: 13 }}>
      <thead>
        <tr>
          {['Booking', 'Flights', ...Object.keys(rows[0]?.answers ?? {})].map((title) => (
            <th key={title} style={cell}>
              {title}
            </th>
          ))}
        </tr>
      </thead>
      <tbody>
        {rows.map(({ recordLocator, route, answers }) => (
          <tr key={recordLocator}>
            <td style={cell}>{recordLocator}</td>
            <td style={cell}>{route}</td>
            {Object.entries(answers).map(([title, answer]) => (
              <td key={title} style={cell}>
                {typeof answer === 'boolean' ? (answer ? 'yes' : 'no') : answer}
              </td>
            ))}
          </tr>
        ))}
      </tbody>
    </table>
  </div>
);
