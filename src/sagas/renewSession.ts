import { call, put } from 'typed-redux-saga';
import { authenticateToken } from '#/features/App/model/actions';
import type { TokenRequest } from '#/features/App/model/types';

/** Nobody notices it. Fails where the new session is refused. */
export function* renewSession(options: Pick<TokenRequest, 'tokenAliveTime' | 'isAhead'>) {
  let settle: Pick<TokenRequest, 'resolve' | 'reject'> = {};
  const renewed = new Promise<void>((resolve, reject) => {
    settle = { resolve: () => resolve(), reject };
  });
  yield* put(authenticateToken({ ...settle, refreshTokenSilently: true, ...options }));
  yield* call(() => renewed);
}
