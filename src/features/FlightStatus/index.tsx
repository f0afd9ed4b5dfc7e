import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { Navigate, Route, Routes, useLocation } from 'react-router';
import { FeatureState } from '#/shared/FeatureState';
import { Page } from '#/shared/Page';
import { DatesContext, useDates } from './DatesContext';
import { fetchStations, syncLocalStorageForFlightStatus } from './model/actions';
import { flightStatusReducer } from './model/reducer';
import { flightStatusTexts } from './model/texts';
import { Results } from './Results';
import { SearchScreen } from './SearchScreen';
import { StationPicker } from './StationPicker';
import { flightStatusSaga } from './saga';

function Screens() {
  const dispatch = useDispatch();
  const { hash } = useLocation();
  const dates = useDates();

  useEffect(() => {
    dispatch(fetchStations());
    dispatch(syncLocalStorageForFlightStatus());
  }, []);

  if (hash === '#sourceautocomplete') return <StationPicker end="source" />;
  if (hash === '#destinationautocomplete') return <StationPicker end="destination" />;
  return (
    <DatesContext value={dates}>
      <Page title={flightStatusTexts.title} backButtonTestID="flightstatus-back-btn">
        <Routes>
          <Route index element={<SearchScreen />} />
          <Route path="results" element={<Results />} />
          <Route path="*" element={<Navigate to="/flight-status" replace />} />
        </Routes>
      </Page>
    </DatesContext>
  );
}

export default function FlightStatus() {
  return (
    <FeatureState name="flight-status" reducer={flightStatusReducer} saga={flightStatusSaga}>
      <Screens />
    </FeatureState>
  );
}
