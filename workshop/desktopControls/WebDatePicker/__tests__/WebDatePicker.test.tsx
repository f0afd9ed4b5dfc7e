/*
 * Tests the week arithmetic of daysOnView directly, and WebDatePicker through its rendered
 * buttons. The picker tests share one pair of bounds and one onSelect mock, which is cleared
 * before each test. Buttons are found by accessible name, and for a day that is its full date.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { WebDatePicker } from '..';
import { daysOnView } from '../calendar';

// February 2026 starts on a Sunday, so its 28 days fill four weeks. May 2021 starts on a Saturday:
// 6 days before it and 31 of its own make 37, which takes six weeks, or 42 cells.
it.each([
  ['a short month that starts on a Sunday', new Date(2026, 1, 14), 28, 'Sun Feb 01 2026', 'Sat Feb 28 2026'],
  ['a month in the middle of its weeks', new Date(2015, 2, 10), 35, 'Sun Mar 01 2015', 'Sat Apr 04 2015'],
  ['a long month that starts on a Saturday', new Date(2021, 4, 31), 42, 'Sun Apr 25 2021', 'Sat Jun 05 2021'],
])('%s takes whole weeks', (_, month, count, first, last) => {
  const days = daysOnView(month);
  expect(days).toHaveLength(count);
  expect([days[0]?.toDateString(), days.at(-1)?.toDateString()]).toEqual([first, last]);
});

const onSelect = jest.fn();
/**
 * The upper bound carries a time of day to show that it counts as the whole of 15 March.
 */
const bounds = { minDate: '2010-02-01', maxDate: new Date(2020, 2, 15, 18, 30), onSelect };
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const isOff = (name: string) => screen.getByRole('button', { name }).props.accessibilityState.disabled;

beforeEach(() => onSelect.mockClear());

it('picks days up to both bounds, at midnight, also from the neighbouring months', () => {
  render(<WebDatePicker {...bounds} currentDate={new Date(2020, 1, 10, 9, 45)} />);
  press('Next month');
  expect(isOff('Monday, 16 March 2020')).toBe(true);

  // This day is disabled, so its press must leave no call: three days are pressed and two are
  // expected below.
  press('Monday, 16 March 2020');
  press('Sunday, 15 March 2020');
  press('Previous month');
  // 1 February 2020 is a Saturday, so its grid begins with 26 January.
  press('Sunday, 26 January 2020');
  expect(onSelect.mock.calls).toEqual([[new Date(2020, 2, 15)], [new Date(2020, 0, 26)]]);
});

it('asks for a year and a month first where no date is set', () => {
  render(<WebDatePicker {...bounds} />);
  screen.getByText('Select Year');
  press('2010');
  expect([isOff('Jan'), isOff('Feb'), isOff('Dec')]).toEqual([true, false, false]);
  press('Feb');
  press('Monday, 1 February 2010');
  expect(onSelect).toHaveBeenCalledWith(new Date(2010, 1, 1));
});

it('jumps to a month of the year that it shows', () => {
  render(<WebDatePicker {...bounds} currentDate="2015-01-10" />);
  // Goes from January 2015 to December 2014, so the month chosen next belongs to 2014.
  press('Previous month');
  press('Dec');
  press('Jun');
  press('Sunday, 1 June 2014');
  expect(onSelect).toHaveBeenCalledWith(new Date(2014, 5, 1));
});
