/*
 * Draws the given pages with a router and the test app's store, and returns `go` to move on. The
 * router is attached and led to the address before the render, so the first draw is already there.
 * The store is provided twice, for Redux and for FeatureStoreContext.
 */
import { act, render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { attachRouter, navigation } from '#/platform/navigation';
import { createRouter, RouterProvider } from '#/platform/router';
import { FeatureStoreContext } from '#/shared/FeatureState';
import type { TestApp } from './startTestApp';

/** Draws pages at an address, by the path of each; every other page is empty. */
export async function openPages({ store }: TestApp, pages: Readonly<Record<string, ReactNode>>, address: string) {
  // '*' is spread last, so it stays empty even if `pages` has one.
  const routes = Object.entries({ ...pages, '*': null }).map(([path, element]) => ({ path, element }));
  const router = createRouter(routes);
  attachRouter(router);
  await router.navigate(address);
  render(
    <Provider store={store}>
      <FeatureStoreContext value={store}>
        <RouterProvider router={router} future={{ v7_startTransition: false }} />
      </FeatureStoreContext>
    </Provider>,
  );
  return { go: (to: string) => act(async () => navigation.push(to)) };
}
