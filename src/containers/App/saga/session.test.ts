/*
 * Signs in through the store and its workers, waits for the logged-in flag, then checks the
 * member's name and the password handover.
 */
import { takePassword } from '#/utils/passwordHandover';
import * as actions from '../model/actions';
import { startTestApp } from './startTestApp';

it('signs in', async () => {
  const app = startTestApp();
  app.dispatch(actions.authenticateToken({ username: 'priya.sharma@velora.example', password: 'Velora@123' }));
  await app.until(({ isLoggedIn }) => isLoggedIn);
  expect(app.state().currentUserInfo.name?.first).toBe('Priya');
  expect(takePassword()).toBe('');
});
