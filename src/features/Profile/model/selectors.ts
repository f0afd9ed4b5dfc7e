import type { AppState } from '#/features/App/model/appState';

/** Whether it is settled who is signed in, if anybody. */
export const selectIsMemberKnown = ({ app }: AppState) =>
  app.authorizationToken.isAuthenticated && !app.loading.getUserInfo;

/** A sign-in or a log-out is on its way. */
export const selectIsSessionChanging = ({ app: { loading } }: AppState) => loading.getUserInfo || loading.logout;

export const selectProfile = ({ profile }: AppState) => profile;
export const selectProfileLoading = ({ profile }: AppState) => profile.loading;
export const selectForgotPasswordStatus = ({ profile }: AppState) => profile.forgotPasswordStatus;

/** The member's record, or the club's part of it, is on its way. */
export const selectIsMemberUpdating = ({ app }: AppState) => app.loading.tarlaClub;
