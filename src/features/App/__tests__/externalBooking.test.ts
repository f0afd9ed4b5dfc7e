/*
 * Checks that `readHandover` decodes the token and the path, drops tokens with unusable characters
 * and replaces a path to another host with `/`.
 */
import { readHandover } from '../ExternalBooking';

test.each([
  ['?token=a+b%2Fc%3D&redirectTo=/booking%3Fstep%3D1', { token: 'a+b/c=', path: '/booking?step=1' }],
  ['?token=%E2%82%AC&redirectTo=/trips', { token: undefined, path: '/trips' }],
  ['?token=a%0D%0Ab', { token: undefined, path: '/' }],
  ['?token=t&redirectTo=//elsewhere.example', { token: 't', path: '/' }],
])('%s hands over what can be used', (search, handover) => {
  expect(readHandover(search)).toEqual(handover);
});
