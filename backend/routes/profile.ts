import { Hono } from 'hono';
import type { Answer } from '#/api/answer';
import type * as api from '#/api/members';
import type { MemberUpdate } from '#/types/user';
import { newWallet } from '../domain/members';
import { type Env, visitorOf } from '../env';
import { Refusal } from '../refusal';
import { memberOf, updateMember, type Visitor } from '../visitors';

function signedInMember(visitor: Visitor) {
  const member = memberOf(visitor);
  if (!member) throw new Refusal(401, 'Please sign in first');
  return member;
}

export const profileRoutes = new Hono<Env>()
  .get('/currentUserInfo', (c) => {
    return c.json<Answer<typeof api.readMember>>({ data: memberOf(visitorOf(c))?.info ?? {} });
  })
  .post('/createWallet', (c) => {
    const visitor = visitorOf(c);
    const member = signedInMember(visitor);
    if (member.info.clubInfo) throw new Refusal(400, 'You are already a member of TarlaClub');
    const info = { ...member.info, clubInfo: newWallet(member.info) };
    updateMember(visitor, { ...member, info });
    return c.json<Answer<typeof api.joinClub>>({ data: info });
  })
  .put('/saveUserDetails', async (c) => {
    const visitor = visitorOf(c);
    const member = signedInMember(visitor);
    const { userData } = await c.req.json<{ userData: MemberUpdate }>();
    const { title, first, last } = userData.name;
    if (!first.trim() || !last.trim()) throw new Refusal(400, 'A first and a last name are needed');
    const details = { dateOfBirth: userData.details.dateOfBirth };
    const info = { ...member.info, name: { title, first, last }, details };
    updateMember(visitor, { ...member, info });
    return c.json<Answer<typeof api.saveMember>>({ data: info });
  });
