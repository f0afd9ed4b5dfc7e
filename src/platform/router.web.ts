import type { RouteObject } from 'react-router';
import { createBrowserRouter, RouterProvider } from 'react-router-dom';

export { RouterProvider };

export const createRouter = (routes: RouteObject[]) =>
  createBrowserRouter(routes, { future: { v7_relativeSplatPath: true } });
