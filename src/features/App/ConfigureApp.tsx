import { useState } from 'react';
import { Dimensions } from 'react-native';
import { Provider } from 'react-redux';
import { attachRouter } from '#/platform/navigation';
import { createRouter, RouterProvider } from '#/platform/router';
import { FeatureStoreContext } from '#/shared/FeatureState';
import { ScreenDimsContext, screenDimsOf } from '#/utils/ScreenDimsContext';
import { useOnOpening } from '#/utils/useOnOpening';
import { App } from '.';
import { preloadScreen } from './AppRoutes';
import { Crash } from './Crash';
import { startUp } from './startUp';
import { configureStore } from './store';
import { tellLayout } from './useLayout';

const RESIZE_PAUSE = 500;

const readScreenDims = () => screenDimsOf(Dimensions.get('window'));

const store = configureStore();
const router = createRouter([{ path: '*', element: <App />, errorElement: <Crash /> }]);
attachRouter(router);
// It loads while the splash still shows.
preloadScreen(router.state.location.pathname);

/** Sends the first requests, before anything is drawn. */
export function startApp() {
  tellLayout(readScreenDims());
  startUp(store);
}

/** Follows the window once it has stopped changing. */
function useScreenDims() {
  const [dims, setDims] = useState(readScreenDims);

  useOnOpening(() => {
    let timer: ReturnType<typeof setTimeout>;
    const follow = () => {
      clearTimeout(timer);
      timer = setTimeout(() => setDims(screenDimsOf(Dimensions.get('window'))), RESIZE_PAUSE);
    };
    const subscription = Dimensions.addEventListener('change', follow);
    if (Dimensions.get('window').width !== dims.width) follow(); // it has changed since the first drawing
    return () => {
      clearTimeout(timer);
      subscription.remove();
    };
  });

  return dims;
}

export function ConfigureApp() {
  const dims = useScreenDims();
  return (
    <ScreenDimsContext value={dims}>
      <Provider store={store}>
        <FeatureStoreContext value={store}>
          {/* A screen that is still loading shows its loader, not the screen before it. */}
          <RouterProvider router={router} future={{ v7_startTransition: false }} />
        </FeatureStoreContext>
      </Provider>
    </ScreenDimsContext>
  );
}
