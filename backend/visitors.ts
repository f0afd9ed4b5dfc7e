import type { StoredUserDetails } from '#/types/user';

/** What one visitor did: nobody else sees it. */
export interface Visitor {
  member?: string;
}

/** Finds visitors by their session token and, for members who come back later, by their stored details. */
export class Visitors {
  private readonly byToken = new Map<string, Visitor>();
  private readonly byStoredKey = new Map<string, Visitor>();

  find(token?: string) {
    return token ? this.byToken.get(token) : undefined;
  }

  findStored(details: StoredUserDetails) {
    return typeof details.key === 'string' ? this.byStoredKey.get(details.key) : undefined;
  }

  admit(visitor: Visitor = {}) {
    const token = crypto.randomUUID();
    this.byToken.set(token, visitor);
    return token;
  }
}
