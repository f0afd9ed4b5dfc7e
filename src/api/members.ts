import type { MemberUpdate, StoredUserDetails } from '#/types/user';
import { clientApi } from '#/utils/clientApi';
import { endpoints } from './endpoints';
import { readUserAnswer } from './records/club';

export interface Credentials {
  readonly domain: string;
  readonly username?: string;
  /** In Base64. */
  readonly password?: string;
  readonly signInType?: 'mobile' | 'email';
  /** Stand for a member who signed in earlier. */
  readonly existingUserDetails?: StoredUserDetails;
}

interface Session {
  readonly token: string;
  /** The member must set a new password before signing in. */
  readonly isResetPassword?: boolean;
  readonly newUserDetails?: StoredUserDetails;
}

/** Tells who is signed in; nothing for a guest. */
export const memberCredentials = (member: StoredUserDetails | null): { readonly credentials?: Credentials } =>
  member ? { credentials: { domain: 'WWW', existingUserDetails: member } } : {};

/** Without credentials the session is a guest's. `tokenAliveTime` is how long it lasts without a request. */
export const openSession = (
  request: { readonly credentials?: Credentials },
  storedToken: string | null,
  tokenAliveTime: number,
) =>
  clientApi.intitiateToken<{ readonly data: Session }>(
    endpoints.authenticateToken,
    request,
    { Authorization: String(storedToken) },
    tokenAliveTime,
  );

/** Goes on with a session that was opened elsewhere. */
export const adoptSession = (token: string) => clientApi.setHeaders({ Authorization: token });

/** Signs the member out and goes on with a guest's session. */
export const closeSession = () => clientApi.logoutUserAndSetNewToken(endpoints.logoutCurrentUser);

export const readMember = () => clientApi.get(endpoints.getCurrentUserInfo).then(readUserAnswer);

export const joinClub = () => clientApi.post(endpoints.enableTarlaClub).then(readUserAnswer);

export const saveMember = (userData: MemberUpdate) =>
  clientApi.put(endpoints.saveUserDetails, { userData }).then(readUserAnswer);
