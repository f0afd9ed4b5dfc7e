/*
 * Lets wheelchairs be chosen for the passengers of a booked trip. The booking comes from the trips
 * state and the choices from the trip extras, and wheelchairsOf works out from both what applies
 * to a passenger. The components keep nothing themselves: each tick or pick is dispatched and
 * comes back through the selectors. Continue and Undo therefore carry no data, because their
 * actions concern what is already in the store.
 */
import { useDispatch, useSelector } from 'react-redux';
import { CButton } from '#/components/CButton';
import { Checkbox } from '#/components/Checkbox';
import { Text } from '#/components/Text';
import { fetchBookingByPNR } from '#/features/Trips/model/actions';
import { selectTrips } from '#/features/Trips/model/selectors';
import { Loader } from '#/shared/Loader';
import type { Booking } from '#/types/booking';
import { marketOf } from '#/utils/booking/segments';
import { SPECIAL_ASSISTANCE_REASON_IDS, SPECIAL_ASSISTANCE_SSR_LABELS } from '#/utils/booking/ssrCodes';
import { CPicker } from '../controls/CPicker';
import { Sample } from '../Sample';
import * as actions from '../trips/state';
import { store } from '../trips/store';
import { wheelchairsOf } from '../trips/wheelchairs';
import { withApp } from '../withApp';

/**
 * The first entry is what the picker shows while no place is chosen, because Wheelchairs turns a
 * missing ssrType into the same value.
 */
const kinds = [
  { label: 'Select a location', value: '' },
  ...Object.entries(SPECIAL_ASSISTANCE_SSR_LABELS).map(([value, label]) => ({ label, value })),
];
/**
 * The keys serve as both label and value, so the text kept for a passenger is the reason as it was
 * read. The ids behind the keys are not used here.
 */
const reasons = [
  { label: 'Select a reason', value: '' },
  ...Object.keys(SPECIAL_ASSISTANCE_REASON_IDS).map((value) => ({ label: value, value })),
];

/**
 * Handles one passenger. The journeys are chosen singly, but place and reason are held once in
 * info and so are not chosen per journey.
 */
function Wheelchairs({ booking, passengerKey }: { booking: Booking; passengerKey: string }) {
  const dispatch = useDispatch();
  const { journeyKeys, info } = wheelchairsOf(booking, useSelector(actions.selectTripExtras), passengerKey);
  const { first, last } = booking.passengers[passengerKey]?.name ?? {};
  // Returns the complete new list, since the action replaces the passenger's journeys and does not
  // add to them. With a and b chosen, a gives only b, while c gives a, b and c. The old list is
  // left untouched, as it may belong to the store.
  const toggle = (key: string) =>
    journeyKeys.includes(key) ? journeyKeys.filter((other) => other !== key) : [...journeyKeys, key];
  // The two pickers appear once at least one journey is ticked. Each of them spreads info before
  // its own field, so choosing a place keeps the reason and the other way round.
  return (
    <div style={{ display: 'grid', gap: 12 }}>
      <Text>{`${first} ${last}`}</Text>
      {booking.journeys.map((journey) => (
        <Checkbox
          key={journey.journeyKey}
          label={marketOf(journey, ' - ')}
          isSelected={journeyKeys.includes(journey.journeyKey)}
          onSelect={() => dispatch(actions.toggleSpecialAssistanceForPax(passengerKey, toggle(journey.journeyKey)))}
          testID={`${passengerKey}-${journey.journeyKey}`}
        />
      ))}
      {journeyKeys.length > 0 && (
        <>
          <CPicker
            title="Till where do you need the wheelchair?"
            selectedValue={info.ssrType ?? ''}
            optionValues={kinds}
            onInputChange={(ssrType) =>
              dispatch(actions.updateSpecialAssistanceInfo(passengerKey, { ...info, ssrType }))
            }
          />
          <CPicker
            title="Why do you need a wheelchair?"
            selectedValue={info.text ?? ''}
            optionValues={reasons}
            onInputChange={(text) => dispatch(actions.updateSpecialAssistanceInfo(passengerKey, { ...info, text }))}
          />
        </>
      )}
    </div>
  );
}

function Assistance() {
  const dispatch = useDispatch();
  // Before a booking is loaded it has no journeys, and that is what keeps the form hidden below.
  const { bookingByPNR: booking, loading } = useSelector(selectTrips);
  // Agreement is kept in the store with the choices, and Continue stays disabled without it.
  const { isSaving, isSpecialAssistanceTnCAgreed: isAgreed } = useSelector(actions.selectTripExtras);
  // The loader covers both waits, the fetching of the booking and the saving of the wheelchairs.
  // Passengers are listed by their keys, which also tie each block to its choices in the store.
  return (
    <Sample title="Wheelchairs of a booked trip">
      <CButton
        actionText="Open RETURN"
        onPress={() => dispatch(fetchBookingByPNR({ pnr: 'RETURN', lastName: 'Sharma' }))}
      />
      {booking.journeys && (
        <div style={{ display: 'grid', gap: 24, maxWidth: 480, padding: 16 }}>
          {Object.keys(booking.passengers).map((key) => (
            <Wheelchairs key={key} booking={booking} passengerKey={key} />
          ))}
          <Checkbox
            label="I agree with the above Terms and Conditions"
            isSelected={isAgreed}
            onSelect={() => dispatch(actions.setSpecialAssistanceTnCStatus(!isAgreed))}
            testID="terms"
          />
          <CButton
            buttonType={isAgreed ? 'default' : 'disabled'}
            actionText="Continue"
            onPress={() => dispatch(actions.updateSpecialAssistanceSsrsForBooking())}
          />
          <CButton
            buttonType="outline"
            actionText="Undo"
            onPress={() => dispatch(actions.resetSpecialAssistanceSsrs())}
          />
        </div>
      )}
      <Loader visible={loading.guestBookingByPNR || isSaving} />
    </Sample>
  );
}

/** No page of a trip leads here. */
export default withApp(store, Assistance);
