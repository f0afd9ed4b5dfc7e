import type {
  FlightStatusAnswer,
  FlightStatusLeg,
  FlightStatusRecord,
  FlightStatusRequest,
} from '#/types/flightStatus';
import { clientApi } from '#/utils/clientApi';
import { endpoints } from './endpoints';
import { listOf, needed, record } from './records/reading';

const readLegs = listOf(record<FlightStatusLeg>({ FlightNo: '', DepStation: '', ArrStation: '' }));

const readAnswer = record<FlightStatusAnswer>({
  allFlightsData: listOf(
    record<FlightStatusRecord>({
      journeyKey: '',
      designator: { origin: '', destination: '' },
      legs: (received) => readLegs(needed(received)),
    }),
  ),
  timeZones: {},
});

export const findFlightStatus = (request: FlightStatusRequest) =>
  clientApi.post(endpoints.fetchFlightStatus, request).then((answer) => readAnswer(needed(answer)));
