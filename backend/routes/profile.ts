import { Hono } from 'hono';
import type { UserInfo } from '#/types/user';
import { newWallet } from '../domain/members';
import { type Env, visitorOf } from '../env';
import { Refusal } from '../refusal';
import { memberOf, updateMember, type Visitor } from '../visitors';

interface UserData {
  readonly name: { readonly title: string; readonly first: string; readonly last: string };
  readonly details: { readonly dateOfBirth: string };
}

function signedInMember(visitor: Visitor) {
  const member = memberOf(visitor);
  if (!member) throw new Refusal(401, 'Please sign in first');
  return member;
}

export const profileRoutes = new Hono<Env>()
  .get('/currentUserInfo', (c) => {
    const data: UserInfo = memberOf(visitorOf(c))?.info ?? {};
    return c.json({ data });
  })
  .post('/createWallet', (c) => {
    const visitor = visitorOf(c);
    const member = signedInMember(visitor);
    if (member.info.clubInfo) throw new Refusal(400, 'You are already a member of TarlaClub');
    const info = { ...member.info, clubInfo: newWallet(member.info) };
    updateMember(visitor, { ...member, info });
    return c.json({ data: info });
  })
  .put('/saveUserDetails', async (c) => {
    const visitor = visitorOf(c);
    const member = signedInMember(visitor);
    const { userData } = await c.req.json<{ userData: UserData }>();
    const { title, first, last } = userData.name;
    if (!first.trim() || !last.trim()) throw new Refusal(400, 'A first and a last name are needed');
    const details = { dateOfBirth: userData.details.dateOfBirth };
    const info = { ...member.info, name: { title, first, last }, details };
    updateMember(visitor, { ...member, info });
    return c.json({ data: info });
  });
