import { Hono } from 'hono';
import type * as accounts from '#/api/accounts';
import type { Answer } from '#/api/answer';
import type * as club from '#/api/club';
import type * as api from '#/api/members';
import type { ClaimPnrPassenger, PanData } from '#/types/club';
import type { MemberUpdate } from '#/types/user';
import { claimPoints, listClaimPassengers } from '../domain/claims';
import { findMember, newWallet, withNewPassword, withPanCard, withTemporaryPassword } from '../domain/members';
import { spendCode } from '../domain/oneTimeCodes';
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
    const info = { ...member.info, clubInfo: newWallet(member.info, c.var.now) };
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
  })
  .on(['POST', 'PUT'], ['/addPanCard', '/updatePanCard'], async (c) => {
    const visitor = visitorOf(c);
    const { panData } = await c.req.json<{ panData: PanData }>();
    updateMember(visitor, withPanCard(visitor.members, signedInMember(visitor), panData));
    return c.json({});
  })
  .post('/resetPassword', async (c) => {
    const visitor = visitorOf(c);
    const { userid } = await c.req.json<{ userid: string }>();
    const member = findMember(visitor.members, userid);
    if (!member || !spendCode(visitor, 'FORGOT', userid)) throw new Refusal(400, 'No member to reset a password for');
    updateMember(visitor, withTemporaryPassword(member));
    return c.json({});
  })
  .post('/changePasswordAfterReset', async (c) => {
    const visitor = visitorOf(c);
    const { username, oldPassword, newPassword } = await c.req.json<Parameters<typeof accounts.changePassword>[0]>();
    const member = findMember(visitor.members, username);
    const changed = member && withNewPassword(member, atob(oldPassword), atob(newPassword));
    if (changed) updateMember(visitor, changed);
    const data = { accountPasswordChange: changed !== undefined };
    return c.json<Answer<typeof accounts.changePassword>>({ data });
  })
  .get('/getLoyaltyPointTransactions', (c) =>
    c.json<Answer<typeof club.listPointTransactions>>(signedInMember(visitorOf(c)).transactions),
  )
  .get('/getClaimedPnrStatusDetails', (c) =>
    c.json<Answer<typeof club.listClaims>>({ data: signedInMember(visitorOf(c)).claims }),
  )
  .post('/getPassengerDetailsByPnr', async (c) => {
    const { pnr } = await c.req.json<{ pnr: string }>();
    const passengers = listClaimPassengers(visitorOf(c), pnr);
    if (!passengers) throw new Refusal(404, 'nsk-server:BookingNotFound');
    return c.json<Answer<typeof club.listClaimPassengers>>(passengers);
  })
  .post('/claimPnr', async (c) => {
    const visitor = visitorOf(c);
    const { passengerList } = await c.req.json<{ passengerList: readonly ClaimPnrPassenger[] }>();
    const codeArr = passengerList.map((entry) => claimPoints(visitor, entry, c.var.now));
    return c.json<Answer<typeof club.claimPoints>>({ codeArr });
  });
