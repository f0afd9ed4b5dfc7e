import { startWalk } from './priceWalk';

// `WALKS=300 SEED=1000 npx jest priceWalk` walks many more.
const seed = Number(process.env.SEED ?? 515);
const walks = Number(process.env.WALKS ?? 3);

test.each(Array.from({ length: walks }, (_, index) => seed + index))(
  'on walk %i all price lists add up, and each page asks for what the last one said',
  async (walkSeed) => {
    jest.useFakeTimers({ now: new Date('2024-03-05T06:00:00Z'), advanceTimers: true });
    const walk = await startWalk(walkSeed);
    try {
      await walk.begin();
      for (const _ of Array(8)) await walk.step();
    } catch (failure) {
      throw new Error(`After ${walk.trail.join(' ')}`, { cause: failure });
    }
  },
);
