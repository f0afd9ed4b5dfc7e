import { connectBackend, noNetwork, refusal } from '#/testing/startTestApp';
import type { GameOffer } from '#/types/game';
import { checkPlayer, endGame, type GamePage } from '../play';
import { emptyForm, invalidFields } from '../playerForm';
import { drawOffer, weightedRandom } from '../weightedRandom';

const offer = (offerId: string, weightage: number, maxLimitPerDay?: GameOffer['maxLimitPerDay']): GameOffer => ({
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
  ['the next one for one whose cap comes as text', [offer('a', 1, '2'), offer('b', 0)], 0, 'b'],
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

it('asks for one voucher, tells of the draw, and shows the prize to the same player all day', async () => {
  const { sentTo } = connectBackend();
  const won = await endGame(await startGame(), prize);
  expect(won).toMatchObject({ name: 'thankYou', voucher: { Amount: 150, Mobile: '919876543210' } });
  expect(await checkPlayer({ ...priya, emailAddress: 'Priya@Example.com' })).toEqual(won);
  for (const request of ['/generateVoucher', '/addUserGeneratedVoucher', '/addGameUserToRedis']) {
    expect(sentTo(request)).toHaveLength(1);
  }
  const sister = { ...priya, emailAddress: 'meera@example.com' };
  expect(await checkPlayer(sister)).toMatchObject({ heading: 'Already Attempted' });
});

const meera = { ...priya, emailAddress: 'meera.iyer@example.com', mobileNumber: '9876500001' };

it.each([
  ['was lost, for it may have been issued', noNetwork, 'Already Attempted'],
  ['was refused, and leaves the player another try', () => refusal(400), undefined],
])('asks for no second voucher when the first %s', async (_, answer, heading) => {
  const { meet, sentTo } = connectBackend();
  const player = await startGame(meera);
  meet((path) => (path.endsWith('/generateVoucher') ? answer() : undefined));
  const page = await endGame(player, prize);
  expect(page).toMatchObject({ heading: 'Something Wrong' });
  expect(takeWay(page)).toBeUndefined();
  expect(sentTo('/generateVoucher')).toHaveLength(1);
  expect(await checkPlayer(meera)).toMatchObject(heading ? { heading } : { name: 'spinTheWheel' });
});

it('lets nobody play again before the backend knows of a try without a prize', async () => {
  const { meet } = connectBackend();
  const dev = { ...priya, emailAddress: 'dev@example.com' };
  const player = await startGame(dev);
  meet(async (path, carryOut) => {
    if (!path.endsWith('/addGameUserToRedis')) return undefined;
    await new Promise((resolve) => setTimeout(resolve, 50));
    return carryOut();
  });
  expect(await endGame(player, { ...prize, amount: 0 })).toMatchObject({ heading: 'Thank you' });
  expect(await checkPlayer(dev)).toMatchObject({ heading: 'Already Attempted' });
});

it('leads back to what was typed when the player could not be checked', async () => {
  const { meet } = connectBackend();
  meet(() => refusal(500));
  expect(takeWay(await checkPlayer(priya))).toEqual({ name: 'gameUserDetails', form: priya });
});
