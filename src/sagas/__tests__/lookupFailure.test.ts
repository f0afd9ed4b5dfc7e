import { lookupFailure } from '../lookupFailure';

const wrongInputs = { description: expect.stringContaining('check the inputs') };
const inTrouble = { description: 'Something went wrong. Please try again.' };
const noAnswer = { title: 'Network Error' };

test.each([
  ['refused', { status: 404, statusText: 'nsk-server:BookingNotFound' }, wrongInputs],
  ['met by a backend in trouble', { status: 503, statusText: 'Service Unavailable' }, inTrouble],
  ['never answered', new TypeError('Network request failed'), noAnswer],
])('a lookup that was %s is told as such', (_, failure, notice) => {
  expect(lookupFailure('lookup', failure)).toMatchObject(notice);
});
