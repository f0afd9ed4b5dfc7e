import type { RouteObject } from 'react-router';
import { createMemoryRouter, RouterProvider } from 'react-router';

export { RouterProvider };

export const createRouter = (routes: RouteObject[]) =>
  createMemoryRouter(routes, { future: { v7_relativeSplatPath: true } });
