import { clientApi, MONEY_LIMIT } from '#/utils/clientApi';
import { HOUR, MINUTE } from '#/utils/durations';

const answerJson = (body: unknown, status = 200) => new Response(JSON.stringify(body), { status });

const backend = jest.spyOn(globalThis, 'fetch');
const sentHeaders = () => backend.mock.lastCall?.[1]?.headers;

beforeEach(() => {
  jest.useFakeTimers();
  backend.mockReset().mockImplementation(async () => answerJson({}));
});

test('a refused request rejects with the error record that the backend sent', async () => {
  const refusal = { status: 440, statusText: 'session expired', message: 'Log in again' };
  backend.mockResolvedValueOnce(answerJson(refusal, 400));
  await expect(clientApi.get('/trips')).rejects.toEqual(refusal);
});

test('an answer without a body gives null, also as text', async () => {
  backend.mockImplementation(async () => new Response(null, { status: 204 }));
  await expect(clientApi.delete('/seat')).resolves.toBeNull();
  await expect(clientApi.postText('/mail')).resolves.toBeNull();
});

test("a network's log-in page is no answer", async () => {
  backend.mockImplementation(async () => new Response('<!DOCTYPE html><title>Free Wi-Fi</title>'));
  await expect(clientApi.postText('/mail')).rejects.toEqual(expect.any(Error));
});

test.each([
  ['a request', 30_000, undefined],
  ['one that moves money', 90_000, MONEY_LIMIT],
])('%s waits for the end of its answer, but no longer than %i ms', async (_, time, limit) => {
  const halfAnAnswer = new ReadableStream({ start: (body) => body.enqueue(new TextEncoder().encode('{"data":')) });
  backend.mockResolvedValueOnce(new Response(halfAnAnswer));
  const fail = jest.fn();
  clientApi.post('/order', {}, {}, limit).catch(fail);
  await jest.advanceTimersByTimeAsync(time - 1);
  expect(fail).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(fail).toHaveBeenCalledWith(expect.any(Error));
});

test('an address that went unanswered is told once it answers, whatever its query', async () => {
  const tell = jest.fn();
  clientApi.onRecovery = tell;
  backend.mockRejectedValueOnce(new TypeError('Network request failed'));
  await expect(clientApi.get('/trips?t=1')).rejects.toThrow('Network request failed');
  await clientApi.get('/stations');
  expect(tell).not.toHaveBeenCalled();
  await clientApi.get('/trips?t=2');
  expect(tell).toHaveBeenCalledTimes(1);
});

test('only a get goes out without a body', async () => {
  await clientApi.get('/trips');
  expect(backend.mock.lastCall?.[1]?.body).toBeUndefined();
  await clientApi.delete('/seat');
  expect(backend.mock.lastCall?.[1]?.body).toBe('{}');
});

test('extra headers hold for one request', async () => {
  await clientApi.post('/file', {}, { 'Content-Type': 'text/plain' });
  expect(sentHeaders()).toMatchObject({ 'Content-Type': 'text/plain', os: 'android' });
  await clientApi.post('/file');
  expect(sentHeaders()).toMatchObject({ 'Content-Type': 'application/json' });
});

test('a granted token goes with the later requests, a refused token request changes nothing', async () => {
  backend.mockResolvedValueOnce(answerJson({ data: { token: 'first' } }));
  await clientApi.intitiateToken('/token', {}, { Authorization: 'stored' }, 1000);
  expect(sentHeaders()).toMatchObject({ Authorization: 'stored' });

  backend.mockResolvedValueOnce(answerJson({ status: 401 }, 401));
  await expect(clientApi.logoutUserAndSetNewToken('/token/logout')).rejects.toEqual({ status: 401 });
  await clientApi.get('/trips');
  expect(sentHeaders()).toMatchObject({ Authorization: 'first' });
});

test('the session is reported idle one period after the last request, whatever became of it', async () => {
  const expire = jest.fn();
  globalThis.tokenExpiredCallBack = expire;
  backend.mockResolvedValueOnce(answerJson({ data: { token: 'first' } }));
  await clientApi.intitiateToken('/token', {}, {}, 1000);

  jest.advanceTimersByTime(900);
  backend.mockRejectedValueOnce(new TypeError('Network request failed'));
  await expect(clientApi.get('/trips')).rejects.toThrow('Network request failed');

  jest.advanceTimersByTime(999);
  expect(expire).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(expire).toHaveBeenCalledTimes(1);
});

test('whoever wakes the device after the period hears of it at once, and when it ended', async () => {
  const expire = jest.fn();
  globalThis.tokenExpiredCallBack = expire;
  backend.mockResolvedValueOnce(answerJson({ data: { token: 'first' } }));
  const start = Date.now();
  await clientApi.intitiateToken('/token', {}, {}, 10 * MINUTE);

  jest.setSystemTime(start + 3 * HOUR); // no timer has run
  jest.advanceTimersByTime(1000);
  expect(expire).toHaveBeenCalledWith(start + 10 * MINUTE);
});
