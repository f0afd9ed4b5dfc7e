import { call, fork, put, select, take } from 'typed-redux-saga';
import { listBanners } from '#/api/content';
import { fetchPicture } from '#/components/Image';
import * as actions from '#/features/Home/model/actions';
import { selectIsOpeningSession } from '#/features/Home/model/selectors';
import { clientApi } from '#/utils/clientApi';
import type { AppState } from '../model/appState';
import { AUTHENTICATE_TOKEN_SUCCESS } from '../model/constants';
import { selectAuthorization } from '../model/selectors';

/** They hold the largest picture of the home page: the app asks for them before that page is there. */
export function* fetchBanners() {
  const isEarly = yield* select(selectIsOpeningSession);
  try {
    const { data } = yield* call(listBanners);
    if (clientApi.isDesktopContext()) {
      yield* put(actions.setBannersDesktop(data));
      yield* put(actions.setLoadedBannerDesktop(data.map(() => false)));
    } else {
      if (data[0]) yield* fork(fetchPicture, data[0].uri);
      yield* put(actions.setBanners(data));
    }
  } catch {
    if (!isEarly) {
      yield* put(actions.setBanners(yield* select(({ home }: AppState) => home.banners)));
      const { isAuthenticated } = yield* select(selectAuthorization);
      if (isAuthenticated) return;
      yield* take(AUTHENTICATE_TOKEN_SUCCESS);
    }
    // The backend may want a session first.
    while (yield* select(selectIsOpeningSession)) yield* take('*');
    yield* put(actions.fetchBanners());
  }
}
