import { attachRouter, navigation } from '../navigation';
import { createRouter } from '../router';

const here = () => navigation.location().pathname;

it('leads back through the pages of a booking, whatever was opened on the way', () => {
  attachRouter(createRouter([{ path: '*', element: null }]));
  for (const page of ['/search', '/booking', '/booking/addons', '/booking/addons/meals', '/booking/addons/seatmap']) {
    navigation.push(page);
  }
  navigation.replace('/booking/prepayment');
  const arrows = [
    () => navigation.backTo('/booking/addons'),
    () => navigation.backTo('/booking'),
    navigation.goBack,
    () => navigation.backTo('/'),
  ];
  const pages = arrows.map((goBack) => {
    goBack();
    return here();
  });
  expect(pages).toEqual(['/booking/addons', '/booking', '/search', '/']);
});

it('shows a page in the place of the one that was opened without it', () => {
  attachRouter(createRouter([{ path: '*', element: null }]));
  navigation.push('/booking/addons');
  navigation.backTo('/booking');
  expect(here()).toBe('/booking');
  navigation.goBack();
  expect(here()).toBe('/');
});
