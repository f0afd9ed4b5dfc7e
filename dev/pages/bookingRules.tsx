/*
 * Tabulates the answers of several booking rules, one row for each sample booking and one column
 * for each rule. Everything is worked out once when the module loads, from reservation to booking
 * and offers and then to plain answers, so the component only prints rows. Reloading the page is
 * what brings answers for a later time.
 */
import { isBarOptionAvailable, isTarlaPlusAvailable } from '#/containers/Addons/model/rules/bookingOffers';
import { isZeroCancellationAvailable } from '#/containers/Addons/model/rules/cancellationCovers';
import { isDrink } from '#/containers/Addons/model/rules/meals/drinks';
import type { AvailableSsrTable } from '#/types/addons';
import { marketOf } from '#/utils/booking/segments';
import { isBookingPaidPartially } from '#/utils/booking/vouchers';
import { toBooking } from '../../backend/domain/bookingRecord';
import { offerTable } from '../../backend/domain/offerTable';
import { sampleReservations } from '../../backend/domain/sampleReservations';

/**
 * Samples, bookings and the rules that depend on time share this moment, so the answers within the
 * table agree with each other.
 */
const now = new Date();

/** The stand-in sells drinks among the meals. */
const drinksOf = ({ meals = {} }: AvailableSsrTable) =>
  Object.fromEntries(Object.entries(meals).map(([key, { ssrs }]) => [key, { ssrs: ssrs.filter(isDrink) }]));

const reservations = sampleReservations(now).filter(({ journeys }) => journeys.length > 0);
/**
 * Repeats the first sample without payments, so that the table also has a booking on which nothing
 * is paid. Its own record locator keeps the row key unique. Taking a slice rather than the first
 * element leaves an empty list when there are no samples.
 */
const unpaid = reservations.slice(0, 1).map((first) => ({ ...first, recordLocator: 'unpaid', payments: [] }));

const rows = [...unpaid, ...reservations].map((reservation) => {
  const booking = toBooking(reservation, now);
  // The offers are priced in the currency of the reservation and then cut down to drinks, which is
  // what the bar rule is asked about.
  const drinks = drinksOf(offerTable(reservation, reservation.currencyCode));
  // The keys of the answers become the column titles, read from the first row alone. Every row
  // must therefore list the same answers in the same order, or cells would stand under the wrong
  // title.
  return {
    recordLocator: reservation.recordLocator,
    route: booking.journeys.map((journey) => marketOf(journey, ' - ')).join(', '),
    answers: {
      'TarlaPlus can be offered': isTarlaPlusAvailable(booking),
      'Zero cancellation can be offered': isZeroCancellationAvailable(booking, now),
      'Drinks can be offered': isBarOptionAvailable(booking, drinks, now),
      'Something is paid': isBookingPaidPartially(booking),
    },
  };
});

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
                {answer ? 'yes' : 'no'}
              </td>
            ))}
          </tr>
        ))}
      </tbody>
    </table>
  </div>
);
