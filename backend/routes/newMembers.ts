import { Hono } from 'hono';
import type * as api from '#/api/accounts';
import type { Answer } from '#/api/answer';
import { checkNewMember, createMember, findMember } from '../domain/members';
import { verifyCode } from '../domain/oneTimeCodes';
import { type Env, visitorOf } from '../env';
import { Refusal } from '../refusal';

type SignUp = Parameters<typeof api.addMember>[0];

export const newMemberRoutes = new Hono<Env>()
  .post('/userValidate', async (c) => {
    const { mobile, email } = await c.req.json<{ mobile: string; email: string }>();
    const Message = checkNewMember(visitorOf(c).members, mobile, email);
    return c.json<Answer<typeof api.checkNewMember>>({ Message });
  })
  .post('/user', async (c) => {
    const visitor = visitorOf(c);
    const { userInfo, otpInfo } = await c.req.json<SignUp>();
    const names = [userInfo.username, userInfo.person.emailAddresses[0]?.email ?? ''];
    if (names.some((name) => findMember(visitor.members, name))) throw new Refusal(400, 'Member already exists');
    if (!verifyCode(visitor, 'REGISTER', otpInfo.userId, otpInfo.otp)) {
      return c.json<Answer<typeof api.addMember>>({ data: { error: 'Wrong one-time password' } });
    }
    visitor.members = [...visitor.members, createMember(userInfo.person, userInfo.password, c.var.now)];
    return c.json<Answer<typeof api.addMember>>({ data: {} });
  });
