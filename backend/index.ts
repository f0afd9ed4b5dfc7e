import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { type Env, errorAnswer, Refusal } from './http';
import { configRoutes } from './routes/config';
import { stationRoutes } from './routes/stations';
import { tokenRoutes } from './routes/token';
import { Visitors } from './visitors';

export interface Backend {
  fetch(request: Request): Promise<Response>;
}

export function createBackend({ now = () => new Date() }: { now?: () => Date } = {}): Backend {
  const visitors = new Visitors();
  const app = new Hono<Env>()
    .use(cors())
    .use(async (c, next) => {
      c.set('now', now());
      c.set('visitors', visitors);
      await next();
    })
    .route('/api/v1/token', tokenRoutes)
    .route('/api/v1', configRoutes)
    .route('/api/v1', stationRoutes)
    .notFound((c) => errorAnswer(c, new Refusal(404, `Nothing at ${c.req.method} ${c.req.path}`)))
    .onError((failure, c) => {
      if (failure instanceof Refusal) return errorAnswer(c, failure);
      console.error(failure);
      return errorAnswer(c, new Refusal(500, 'Internal Server Error'));
    });
  return { fetch: async (request) => app.fetch(request) };
}
