import type { AppState } from '#/containers/App/model/appState';
import type { Sale } from './types';

/** The pages of the payment show once its state is there. */
export function selectPrePayment({ prePayment }: AppState) {
  if (!prePayment) throw new Error('The payment page brings its own state.');
  return prePayment;
}

/** What a press on Pay is about, as it stands at that moment. */
export function selectSale(state: AppState): Sale | undefined {
  const { currentBooking, flow, convenienceFee } = selectPrePayment(state);
  if (!currentBooking.journeys || !flow.redirect) return undefined;
  return { booking: currentBooking, flow, fee: convenienceFee.feeAmount };
}
