import { select, take } from 'typed-redux-saga';
import { selectAppLoading, selectCurrentUserInfo } from '#/features/App/model/selectors';

/** Who is signed in, once that is known. */
export function* knownMember() {
  while ((yield* select(selectAppLoading)).getUserInfo) yield* take('*');
  return yield* select(selectCurrentUserInfo);
}
