/*
 * Puts the seat page together around one selected passenger on one flight. The strip holds the
 * selection, and the place derived from it decides which journey's maps are fetched and which
 * cabin is drawn. Taps go from the cabin to useSeatTap, whose result feeds both the cabin and the
 * dialogs.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useLocation } from 'react-router';
import { Loader } from '#/shared/Loader';
import { useBeforeDrawing } from '#/utils/useOnChange';
import { AddonScreen } from '../AddonScreen';
import { usePaxStrip } from '../AddonScreen/usePaxStrip';
import { useAddons, useAddonsFlow } from '../AddonsContext';
import { fetchSeatMaps, setTarlaMaxFlowDesktop } from '../model/actions';
import { placeOf } from '../model/paxStrip';
import { seatTabs } from '../model/rules/seats/seatTabs';
import { isLoaded } from '../model/selectors';
import { usePageLoadEvent } from '../usePageLoadEvent';
import { CabinView } from './CabinView';
import { MaxSeatShortage } from './MaxSeatShortage';
import { NoSeatMap } from './NoSeatMap';
import { SeatDialogs } from './SeatDialogs';
import { SeatNotices } from './SeatNotices';
import { WIDE_TEXTS } from './texts';
import { useSeatTap } from './useSeatTap';

/** Seats for every passenger on every flight, one after the other. */
export default function SeatMap() {
  const dispatch = useDispatch();
  const addons = useAddons();
  const addonsFlow = useAddonsFlow();
  const { hash } = useLocation();
  // Until the add-ons are loaded there are no tabs, so the page has to cope with nobody being
  // selected.
  const strip = usePaxStrip((state) => (isLoaded(state) ? seatTabs(state, addonsFlow) : []));
  const tap = useSeatTap(strip);
  const place = strip.selected && placeOf(strip.selected);
  usePageLoadEvent('Seat Selection Page');

  // A link that ends in #tarlamax switches the TarlaMax flow on. It is never switched off here.
  useEffect(() => {
    if (hash.startsWith('#tarlamax')) dispatch(setTarlaMaxFlowDesktop(true));
  }, [hash]);

  // Before anything is painted, for the seats of the journey before are no longer these passengers'.
  const journeyKey = place?.journeyKey;
  // Serves the change of journey as well as the retry button, and does nothing while no place is
  // selected.
  const loadMaps = () => {
    if (journeyKey) dispatch(fetchSeatMaps(journeyKey));
  };

  useBeforeDrawing([journeyKey], loadMaps);
  // Counts a running fetch as a map, so that the notice with the retry button shows only when
  // loading is over and the list is empty.
  const hasMap = addons.loading.seatmap || addons.seatMap.length > 0;

  // The cabin is keyed by segment: another flight mounts a new one, and no local state is carried
  // over from the flight before.
  return (
    <AddonScreen
      strip={strip}
      title="Please select passengers below and their seats"
      wide={WIDE_TEXTS}
      currencyCode={addons.currentBooking.currencyCode}
    >
      <Loader visible={addons.loading.seatmap} title="Fetching seat layout" />
      {!hasMap && <NoSeatMap retry={loadMaps} />}
      {place && hasMap && (
        <>
          <CabinView
            key={place.segmentKey}
            addons={addons}
            place={place}
            takenSeat={tap.takenSeat}
            onPress={tap.tapSeat}
          />
          <SeatDialogs addons={addons} place={place} tap={tap} />
          <SeatNotices place={place} />
          <MaxSeatShortage />
        </>
      )}
    </AddonScreen>
  );
}
