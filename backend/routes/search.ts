import { Hono } from 'hono';
import type { Answer } from '#/api/answer';
import type * as api from '#/api/search';
import type {
  AvailabilityLowFareAnswer,
  AvailabilityLowFareRequest,
  AvailabilityRequest,
  LowFareRequest,
  LowFareResult,
} from '#/types/availability';
import { findFlights } from '../domain/availability';
import { findLowFares } from '../domain/lowFares';
import type { Env } from '../env';
import { Refusal } from '../refusal';

const noLowFares: LowFareResult = { lowFareDateMarkets: [], stationCodeTimeZoneOffsets: {} };

/** A day without flights is told beside the fares of the days around it. */
function flightsOfDay(request: AvailabilityRequest, now: Date): AvailabilityLowFareAnswer[0] {
  try {
    return { data: findFlights(request, now) };
  } catch (failure) {
    if (failure instanceof Refusal && failure.status === 404) return { status: 404 };
    throw failure;
  }
}

export const searchRoutes = new Hono<Env>()
  .post('/v3/search/availability', async (c) =>
    c.json<Answer<typeof api.searchFlights>>({ data: findFlights(await c.req.json<AvailabilityRequest>(), c.var.now) }),
  )
  .post('/v2/search/lowfare', async (c) =>
    c.json<Answer<typeof api.searchLowFares>>({ data: findLowFares(await c.req.json<LowFareRequest>(), c.var.now) }),
  )
  .post('/v3/search/availabilityLowFare', async (c) => {
    const { now } = c.var;
    const { availabilityBody, lowFareBody, lowFareReturnBody } = await c.req.json<AvailabilityLowFareRequest>();
    return c.json<Answer<typeof api.searchFlightsAndLowFares>>([
      flightsOfDay(availabilityBody, now),
      { data: findLowFares(lowFareBody, now) },
      { data: lowFareReturnBody ? findLowFares(lowFareReturnBody, now) : noLowFares },
    ]);
  });
