import { Hono } from 'hono';
import type { Answer } from '#/api/answer';
import type * as api from '#/api/flightStatus';
import type { FlightStatusRequest } from '#/types/flightStatus';
import { findFlightStatus } from '../domain/flightStatus';
import { type Env, visitorOf } from '../env';

export const flightStatusRoutes = new Hono<Env>().post('/fetchFlightStatus', async (c) => {
  const booked = [...visitorOf(c).reservations.values()].flatMap(({ journeys }) => journeys);
  const request = await c.req.json<FlightStatusRequest>();
  return c.json<Answer<typeof api.findFlightStatus>>(findFlightStatus(request, booked, c.var.now));
});
