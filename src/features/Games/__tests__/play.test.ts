import { connectBackend, noNetwork, refusal } from '#/testing/startTestApp';
import type { GameOffer } from '#/types/game';
import { checkPlayer, endGame, type GamePage } from '../play';
import { emptyForm, invalidFields } from '../playerForm';
import { drawOffer, weightedRandom } from '../weightedRandom';

const offer = (offerId: string, weightage: number, maxLimitPerDay?: number | null): GameOffer => ({
  offerId,
  label: offerId,
  icon: '',
  amount: 100,
  weightage,
  maxLimitPerDay,
});

it.each([
  ['by weight', [offer('a', 1), offer('b', 3)], 0.25, 'a'],
  ['by weight', [offer('a', 1), offer('b', 3)], 0.26, 'b'],
  ['the next one for one at its cap', [offer('a', 1, 2), offer('b', 0)], 0, 'b'],
  ['one below its cap', [offer('a', 1, 3), offer('b', 1)], 0, 'a'],
  ['never one without a share of the day', [offer('x', 1, 0), offer('b', 0)], 0, 'b'],
  ['no earlier one', [offer('b', 1), offer('a', 3, 2)], 0.5, undefined],
  ['the first where none has a weight', [offer('a', 0, null), offer('b', 0)], 0.9, 'a'],
  ['nothing from nothing', [], 0.5, undefined],
])('draws %s', (_, items, random, drawn) => {
  expect(weightedRandom(items, { a: 2 }, random)?.item.offerId).toBe(drawn);
});

it('draws a prize as long as one is left', () => {
  jest.spyOn(Math, 'random').mockReturnValueOnce(0.9);
  expect(drawOffer([offer('b', 1), offer('a', 3, 2)], { a: 2 })?.item.offerId).toBe('b');
});

const priya = {
  ...emptyForm,
  firstName: 'Priya',
  lastName: 'Sharma',
  mobileNumber: '9876543210',
  emailAddress: 'priya@example.com',
};

it('tells of all that is wrong', () => {
  expect(invalidFields(priya)).toEqual([]);
  expect(invalidFields({ ...priya, firstName: '  ', emailAddress: 'priya@' })).toEqual(['firstName', 'emailAddress']);
});

async function startGame(form = priya) {
  const page = await checkPlayer(form);
  if (page.name !== 'spinTheWheel') throw new Error(`Not the wheel but ${page.name}`);
  return page.player;
}

const takeWay = (page: GamePage) => (page.name === 'tryLater' ? page.way?.take() : undefined);

const prize = { ...offer('MEAL150', 1), amount: 150 };

it('gives the prize whose answer was lost to who asks again, and shows it to the same player all day', async () => {
  const { meet, sentTo } = connectBackend();
  const player = await startGame();
  meet(async (path, carryOut) => {
    if (!path.endsWith('/generateVoucher')) return undefined;
    await carryOut();
    return noNetwork();
  });
  const lost = await endGame(player, prize);
  expect(lost).toMatchObject({ heading: 'Something Wrong' });

  meet(() => undefined);
  const won = await takeWay(lost);
  expect(won).toMatchObject({ name: 'thankYou', voucher: { Amount: 150, Mobile: '919876543210' } });
  expect(await checkPlayer({ ...priya, emailAddress: 'Priya@Example.com' })).toEqual(won);
  expect(sentTo('/addUserGeneratedVoucher')).toHaveLength(1);
  expect(sentTo('/addGameUserToRedis')).toHaveLength(0);
  const sister = { ...priya, emailAddress: 'meera@example.com' };
  expect(await checkPlayer(sister)).toMatchObject({ heading: 'Already Attempted' });
});

it('forgets the prize that never came once a later spin has lost', async () => {
  const { meet } = connectBackend();
  const meera = { ...priya, emailAddress: 'meera.iyer@example.com' };
  const player = await startGame(meera);
  meet((path) => (path.endsWith('/generateVoucher') ? refusal(400) : undefined));
  expect(await endGame(player, prize)).toMatchObject({ heading: 'Something Wrong' });
  meet(() => undefined);
  await endGame(await startGame(meera), { ...prize, amount: 0 });
  expect(await checkPlayer(meera)).toMatchObject({ heading: 'Already Attempted' });
});

it('counts a try without a prize', async () => {
  connectBackend();
  const dev = { ...priya, emailAddress: 'dev@example.com' };
  const player = await startGame(dev);
  expect(await endGame(player, { ...prize, amount: 0 })).toMatchObject({ heading: 'Thank you' });
  expect(await checkPlayer(dev)).toMatchObject({ heading: 'Already Attempted' });
});

it('leads back to what was typed when the player could not be checked', async () => {
  const { meet } = connectBackend();
  meet(() => refusal(500));
  expect(takeWay(await checkPlayer(priya))).toEqual({ name: 'gameUserDetails', form: priya });
});
