/*
 * Wraps a page in a store and a router of its own. Setup runs once, when `withApp` is called: the
 * router is built and attached, then the session action is dispatched, all before the returned
 * component first renders.
 */
import type { ComponentType } from 'react';
import { Provider, useDispatch, useSelector } from 'react-redux';
import { ErrorHandler } from '#/components/ErrorHandler';
import { authenticateToken, deleteErrorItem } from '#/features/App/model/actions';
import { selectErrorList } from '#/features/App/model/selectors';
import type { configureStore } from '#/features/App/store';
import { attachRouter } from '#/platform/navigation';
import { createRouter, RouterProvider } from '#/platform/router';

function Notices() {
  const dispatch = useDispatch();
  return (
    <ErrorHandler errorList={useSelector(selectErrorList)} deleteError={(item) => dispatch(deleteErrorItem(item))} />
  );
}

/** Gives a page of the workshop what the app has: its store, a router, notices and a session with the stand-in. */
export function withApp(store: ReturnType<typeof configureStore>, Page: ComponentType) {
  // `Notices` uses store hooks, so it works only because this element is rendered beneath the
  // `Provider` below.
  const element = (
    <>
      <Page />
      <Notices />
    </>
  );
  // The `*` path shows the page at any URL. Created outside the returned component, the router
  // survives re-renders with its location.
  const router = createRouter([{ path: '*', element }]);
  attachRouter(router);
  store.dispatch(authenticateToken({ resolve: () => undefined }));
  return () => (
    <Provider store={store}>
      <RouterProvider router={router} future={{ v7_startTransition: false }} />
    </Provider>
  );
}
