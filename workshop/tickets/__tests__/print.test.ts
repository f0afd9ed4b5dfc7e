/*
 * Downloads an itinerary with fetch and savePdf mocked, once with a good answer and once with
 * status 502.
 */
import { savePdf } from '../documents';
import { downloadItinerary } from '../print';

// Jest lifts this above the imports, so print already receives the mocked functions.
jest.mock('../documents', () => ({ savePdf: jest.fn(), showPrintable: jest.fn() }));

const service = jest.spyOn(globalThis, 'fetch');

test('the e-ticket is saved under the booking code, and an error page is not', async () => {
  service.mockResolvedValueOnce(new Response('%PDF'));
  await downloadItinerary({ recordLocator: 'ABC123' });
  expect(service.mock.lastCall?.[1]?.body).toBe('{"RecordLocator":"ABC123","Channel":"WEB","IsHtml":"False"}');
  expect(savePdf).toHaveBeenCalledWith(expect.anything(), 'ABC123_Itinerary.pdf');

  // Without this the call of the first download would fail the last expectation.
  jest.mocked(savePdf).mockClear();
  // downloadItinerary catches the failure and logs it, so the await below does not reject.
  jest.spyOn(console, 'error').mockImplementation();
  service.mockResolvedValueOnce(new Response('Bad Gateway', { status: 502 }));
  await downloadItinerary({ recordLocator: 'ABC123' });
  expect(savePdf).not.toHaveBeenCalled();
});
