import type { RouteObject } from 'react-router';
import { createBrowserRouter, RouterProvider } from 'react-router-dom';
import { FIRST_PAGE } from './navigation';
import { closeBeforeLeaving } from './openDialogs';

export { RouterProvider };

/** Pages that are opened by address have no key in the history; each gets one of its own. */
function nameFirstPage() {
  const { state } = window.history;
  if (!state?.key) window.history.replaceState({ ...state, key: `${FIRST_PAGE}-${Date.now()}` }, '');
}

export function createRouter(routes: RouteObject[]) {
  nameFirstPage();
  // The first to listen is the first to know.
  window.addEventListener('popstate', closeBeforeLeaving);
  return createBrowserRouter(routes, { future: { v7_relativeSplatPath: true } });
}
