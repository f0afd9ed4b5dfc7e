import type { AppState } from '#/features/App/model/appState';

/** The app's session or its stations are on their way. */
export const selectIsWaiting = ({ app: { loading } }: AppState) => loading.getStations || loading.getUserInfo;

/** Until the first token, or the first failure to get one: the home screen also stands without its backend. */
export const selectIsOpeningSession = ({ app }: AppState) => !app.authorizationToken.isAuthenticated && !app.error;

/** Meanwhile nothing may be started: its request would still go to the old session. */
export const selectIsChangingSession = (state: AppState) => selectIsOpeningSession(state) || state.app.loading.logout;

/** A window that is made narrower shows what it asked for while it was wide. */
export const selectBanners = ({ home }: AppState) => (home.banners.length ? home.banners : home.bannersDesktop);
export const selectAreBannersLoading = ({ home }: AppState) => home.loading.banners;

export const selectUserBookings = ({ home }: AppState) => home.userBookings;
export const selectAreUserBookingsLoading = ({ home }: AppState) => home.loading.userBookings;
