import { queryParams } from '#/utils/queryParams';

test.each([
  ['?pnr=A1B2C3&last=Rao', { pnr: 'A1B2C3', last: 'Rao' }],
  ['pnr=A1B2C3&last=', { pnr: 'A1B2C3', last: '' }],
  ['?token=ab+/c==&redirectTo=/trips', { token: 'ab+/c==', redirectTo: '/trips' }],
  ['?last=De%20Souza&note=100%', { last: 'De Souza', note: '100%' }],
  ['', {}],
])('reads the query %p', (query, values) => {
  expect(queryParams(query)).toEqual(values);
});
