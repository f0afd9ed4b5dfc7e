import type { RouteObject } from 'react-router';
import { createBrowserRouter, RouterProvider } from 'react-router-dom';
import { closeBeforeLeaving } from './openDialogs';

export { RouterProvider };

export function createRouter(routes: RouteObject[]) {
  // The first to listen is the first to know.
  window.addEventListener('popstate', closeBeforeLeaving);
  return createBrowserRouter(routes, { future: { v7_relativeSplatPath: true } });
}
