import { Hono } from 'hono';
import type { Answer } from '#/api/answer';
import type * as api from '#/api/stations';
import { marketsOf } from '../domain/journeys';
import { nearestStation, stationRecords } from '../domain/stations';
import type { Env } from '../env';

export const stationRoutes = new Hono<Env>()
  .get('/search/getStationDetails', (c) =>
    c.json<Answer<typeof api.listStations>>({ data: { stations: stationRecords } }),
  )
  .get('/search/markets', (c) => c.json<Answer<typeof api.listMarkets>>(marketsOf(c.req.query('stationCode') ?? '')))
  .get('/nearByAirport/getNearbyAirport', (c) => {
    const place = { latitude: Number(c.req.query('latCoord')), longitude: Number(c.req.query('longCoord')) };
    const { stationCode, fullName } = nearestStation(place).record;
    return c.json<Answer<typeof api.findNearestAirport>>({ data: { data: { stationCode, fullName } } });
  });
