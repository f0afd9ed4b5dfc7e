/*
 * Runs the profile saga together with the app's store and a test backend, without any page. The
 * tests dispatch actions as the pages would and wait with `until` for the state that marks the end
 * of the work. They then compare messages, address and requests sent. `meet` replaces chosen
 * answers, and its `carryOut` lets the backend do the work although the answer is lost.
 */
import { authenticateToken, enableTarlaClub, logoutCurrentUser, updateUserInfo } from '#/features/App/model/actions';
import { attachRouter, navigation } from '#/platform/navigation';
import { createRouter } from '#/platform/router';
import { answer, noNetwork, refusal, startTestApp } from '#/testing/startTestApp';
import * as actions from '../model/actions';
import { initialState } from '../model/initialState';
import { ProfilePageReduce } from '../model/reducer';
import { profileSaga } from '../saga';

/**
 * Does by hand what a mounted profile page would: it injects the reducer under `profile`, beside
 * the saga. The router with its one catch-all route gives the saga an address to move.
 */
async function start() {
  attachRouter(createRouter([{ path: '*', element: null }]));
  const app = await startTestApp({ saga: profileSaga });
  app.store.inject('profile', ProfilePageReduce);
  return app;
}

test('a member whose new password was taken, but not the sign-in with it, is led to the sign-in', async () => {
  const app = await start();
  const username = '919833333333';
  const oldPassword = 'Temporary@1';
  await new Promise((resolve) => app.dispatch(authenticateToken({ username, password: oldPassword, resolve })));
  navigation.push('/profile/reset-password', { redirectTo: '/trips', username });

  // Token requests alone fail, so the password change itself goes through and just the sign-in
  // after it breaks.
  app.meet((path) => (path.endsWith('/token') ? noNetwork() : undefined));
  app.dispatch(actions.changePasswordAfterReset({ username, oldPassword, newPassword: 'Passw0rd!' }));
  await app.until(({ app: { errorList } }) => errorList.length);
  await app.until(() => navigation.location().pathname === '/profile/sign-in');
  // The sign-in page gets redirectTo but no longer the username; toEqual would fail on a field
  // left over.
  expect(navigation.location().state).toEqual({ redirectTo: '/trips' });
  expect(app.state().app.errorList).toEqual([expect.objectContaining({ title: 'Network Error' })]);
});

test('a second press neither does a thing twice nor calls it a failure', async () => {
  const app = await start();
  await new Promise((resolve) =>
    app.dispatch(authenticateToken({ username: '919812345678', password: 'Velora@123', resolve })),
  );
  // Both dispatches happen before any answer can arrive, so the second meets work that is still
  // under way.
  const pressTwice = (action: Parameters<typeof app.dispatch>[0]) => {
    app.dispatch(action);
    app.dispatch(action);
  };
  pressTwice(enableTarlaClub());
  await app.until(({ app: { currentUserInfo } }) => currentUserInfo.clubInfo);
  pressTwice(logoutCurrentUser());
  await app.until(({ app: { isLoggedIn } }) => !isLoggedIn);
  // Four presses may lead to two requests in total, and the log-out's message must be the sole
  // one.
  expect([...app.sentTo('/createWallet'), ...app.sentTo('/logout')]).toHaveLength(2);
  expect(app.state().app.errorList).toEqual([expect.objectContaining({ id: 'user_logout' })]);
});

test('a refused new password is blamed, one without an answer may hold: the sign-in shows', async () => {
  const app = await start();
  navigation.push('/profile/reset-password');
  const press = actions.changePasswordAfterReset({
    username: '919833333333',
    oldPassword: 'Temporary@1',
    newPassword: 'Passw0rd!',
  });
  // Looks through the whole list, because an earlier message may still stand there when the next
  // one comes.
  const isTold = (words: RegExp) =>
    app.until(({ app: { errorList } }) => errorList.some(({ description }) => words.test(description ?? '')));

  // The server's refusal proves that the old password still holds, so the member stays on the page
  // to choose another. Without an answer nobody knows which one holds, hence the different words
  // and the way to the sign-in.
  app.meet(() => refusal(400, 'nsk-server:Password'));
  app.dispatch(press);
  await isTold(/must be different from old password/);
  expect(navigation.location().pathname).toBe('/profile/reset-password');
  app.meet(noNetwork);
  app.dispatch(press);
  await isTold(/may have been saved/);
  expect(navigation.location().pathname).toBe('/profile/sign-in');
});

test('the form of a new member learns from every answer, and forgets all at a log-out', async () => {
  const app = await start();
  // The end of the loader marks the end of a check, so the state is read after the answer has been
  // dealt with.
  const check = async (mobile: string, email: string) => {
    app.dispatch(actions.validateUser({ mobile, email }));
    await app.until(({ profile }) => !profile.loading.signUp);
    return app.state().profile;
  };
  expect(await check('+919876543210', 'nisha@example.com')).toMatchObject({ existingUserMobile: true });
  expect(await check('', 'priya.sharma@example.com')).toMatchObject({ existingUserEmail: true });
  // An answer without a body, and below one with an empty object, must still end the loader; if
  // either stopped the saga, `check` would not return.
  app.meet(() => new Response(null, { status: 204 }));
  await check('+919700000001', '');
  app.meet(() => answer({}));
  await check('+919700000001', '');

  app.meet(() => refusal(500));
  app.dispatch(actions.toggleOtpScreen(true));
  app.dispatch(actions.sendOtp(initialState.newUser.contactDetails));
  // A code that could not be sent has to open the way to a new try at once.
  await app.until(({ profile }) => profile.otpInfo.isResendActive);
  expect(app.state().app.errorList.at(-1)?.description).toBe('Unable to send OTP. Please try again.');

  app.meet(() => undefined);
  app.dispatch(logoutCurrentUser());
  // The screen was switched on above, so its disappearance shows that the log-out has reached this
  // reducer. Then the whole state must equal the initial one, flags of existing users included.
  await app.until(({ profile }) => !profile.showOtpScreen);
  expect(app.state().profile).toEqual(initialState);
});

test('whoever has joined the club without an answer is a member at the next press', async () => {
  const app = await start();
  await new Promise((resolve) =>
    app.dispatch(authenticateToken({ username: '919812345678', password: 'Velora@123', resolve })),
  );
  // The wallet is created but its answer gets lost, and each other request fails too, so the saga
  // can't find out about the membership by asking for the member again.
  app.meet(async (path, carryOut) => {
    if (!path.endsWith('/createWallet')) return noNetwork();
    await carryOut();
    return noNetwork();
  });
  app.dispatch(enableTarlaClub());
  await app.until(({ app: { errorList } }) => errorList.length);
  app.meet(() => undefined);
  app.dispatch(enableTarlaClub());
  await app.until(({ app: { currentUserInfo } }) => currentUserInfo.clubInfo);
  // The second press also has to remove the network message left by the first.
  expect(app.state().app).toMatchObject({ errorList: [], loading: { tarlaClub: false } });
});

test('the PAN of a member without a known birthday is saved', async () => {
  const app = await start();
  await new Promise((resolve) =>
    app.dispatch(authenticateToken({ username: '919812345678', password: 'Velora@123', resolve })),
  );
  // Takes the details, and with them the birthday, out of the store before the PAN is sent.
  app.dispatch(updateUserInfo({ ...app.state().app.currentUserInfo, details: undefined }));
  app.dispatch(actions.updatePanCardRequest({ panCard: 'ABCPM1234D' }));
  await app.until(({ app: { errorList } }) => errorList.some(({ title }) => title === 'PAN card successfully added'));
});

test('a new member whose answer was lost is signed in all the same', async () => {
  const app = await start();
  const nisha = { ...initialState.newUser.contactDetails, firstName: 'Nisha', lastName: 'Rao' };
  const contactDetails = {
    ...nisha,
    mobileNumber: '9700000001',
    emailAddress: 'n.rao@example.com',
    password: 'Passw0rd!',
  };
  app.dispatch(actions.sendOtp(contactDetails));
  // The code has to be sent before the sign-up uses it, and before the answers are changed below.
  await app.until(({ profile }) => profile.otpInfo.otpSentMsg);
  // The account is made and its answer lost. Other requests pass, so signing in with the new
  // password can show that the sign-up worked.
  app.meet(async (path, carryOut) => {
    if (!path.endsWith('/profile/user')) return undefined;
    await carryOut();
    return noNetwork();
  });
  app.dispatch(actions.addNewUser({ contactDetails, otp: '246810' }));
  await app.until(({ app: { isLoggedIn } }) => isLoggedIn);
  // toMatchObject also compares the length of a list, so a network message beside the success
  // would fail here.
  expect(app.state().app.errorList).toMatchObject([{ description: 'You have been successfully signed up' }]);
});

test('a wrong code replaces no password, whatever its answer says beside', async () => {
  const app = await start();
  // The answer arrives as a success that carries FAILURE in its body, so the saga must judge by
  // the status, not by the arrival or by the data beside it.
  app.meet((path) =>
    path.endsWith('/otp/verify') ? answer({ status: 'FAILURE', data: { text: 'The code is another one' } }) : undefined,
  );
  app.dispatch(actions.verifyForgotPasswordOtp({ userId: '919876543210', otp: '111111' }));
  await app.until(({ app: { errorList } }) => errorList.length);
  expect(app.state().app.errorList[0]?.description).toBe('The entered OTP is wrong or it has expired.');
  expect(app.sentTo('/resetPassword')).toEqual([]);
});

test('a refused enrolment says why, also with an empty record of the club', async () => {
  const app = await start();
  await new Promise((resolve) =>
    app.dispatch(authenticateToken({ username: '919812345678', password: 'Velora@123', resolve })),
  );
  app.meet((path) => {
    if (path.endsWith('/createWallet')) return refusal(500, 'Your number belongs to another member');
    // The record has a clubInfo, but an empty one. Its mere presence must not count as membership,
    // or the refusal would be taken for a success and its reason lost.
    return answer({ data: { ...app.state().app.currentUserInfo, clubInfo: { clubUserInfo: {} } } });
  });
  app.dispatch(enableTarlaClub());
  await app.until(({ app: { errorList } }) => errorList.length);
  expect(app.state().app.errorList).toMatchObject([{ description: 'Your number belongs to another member' }]);
});

test('a claim without results ends without a word of a lost connection', async () => {
  const app = await start();
  // A null in place of the results must end the loader like an ordinary answer; an exception on it
  // could pass for a failed connection.
  app.meet((path) => (path.endsWith('/claimPnr') ? answer({ codeArr: null }) : undefined));
  app.dispatch(actions.postClaimPnrRequest({ passengerList: [] }));
  await app.until(({ profile }) => !profile.loading.claimPnr);
  expect(app.state().app.errorList).toEqual([]);
});
