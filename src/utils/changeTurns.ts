import { takeTurn } from '#/platform/turns';
import { SECOND } from './durations';

// The session has one trip open. While that is being changed nobody opens another one, or the change would hit it.

/** The trip that is being changed here: that goes on though its traveller has left for another one. */
let changing: { readonly pnr: string | null; readonly isDone: Promise<void> } | undefined;

/** Nobody waits longer, for the requests of the other change may hang. */
const PATIENCE = 10 * SECOND;

async function untilOtherIsChanged(pnr: string | null) {
  const other = changing;
  if (!other || other.pnr === pnr) return;
  await Promise.race([other.isDone, new Promise((resolve) => setTimeout(resolve, PATIENCE))]);
  // Whoever has waited in vain doesn't wait again at the next press.
  if (changing === other) changing = undefined;
}

/** Waits for the change of another trip, here or in another tab, and gives what ends this one. */
export async function beginChange(pnr: string | null) {
  await untilOtherIsChanged(pnr);
  const endTurn = await takeTurn();
  let finish = () => {};
  const own = { pnr, isDone: new Promise<void>((resolve) => (finish = resolve)) };
  changing = own;
  return () => {
    if (changing === own) changing = undefined;
    finish();
    endTurn();
  };
}

/** For whoever opens a trip, or makes a new booking. */
export async function letOthersFinish(pnr: string | null = null) {
  await untilOtherIsChanged(pnr);
  const endTurn = await takeTurn();
  endTurn();
}
