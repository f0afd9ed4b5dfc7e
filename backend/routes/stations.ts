import { Hono } from 'hono';
import { marketsOf } from '../domain/journeys';
import { nearestStation, stationRecords } from '../domain/stations';
import type { Env } from '../env';

export const stationRoutes = new Hono<Env>()
  .get('/search/getStationDetails', (c) => c.json({ data: { stations: stationRecords } }))
  .get('/search/markets', (c) => c.json(marketsOf(c.req.query('stationCode') ?? '')))
  .get('/nearByAirport/getNearbyAirport', (c) => {
    const place = { latitude: Number(c.req.query('latCoord')), longitude: Number(c.req.query('longCoord')) };
    const { stationCode, fullName } = nearestStation(place).record;
    return c.json({ data: { data: { stationCode, fullName } } });
  });
