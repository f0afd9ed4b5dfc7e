import { ONWARD_JOURNEY, RETURN_JOURNEY } from '#/utils/tripTypes';
import { chooseDay } from '../Calendar/dateChoice';
import { constructMonths } from '../Calendar/months';

const today = new Date(2024, 2, 8, 15);
const keysUntil = (maxDate: Date) => constructMonths(today, maxDate, today).map(({ key }) => key);

it('lists the months up to the last day, but not for a first day alone', () => {
  const year = ['032024', '042024', '052024', '062024', '072024', '082024', '092024', '102024', '112024', '122024'];
  expect(keysUntil(new Date(2025, 2, 8))).toEqual([...year, '012025', '022025', '032025']);
  expect(keysUntil(new Date(2025, 2, 1))).toEqual([...year, '012025', '022025']);
  expect(keysUntil(new Date(2024, 1, 20))).toEqual(['032024']);
});

it.each([
  ['a month that starts on a Sunday', new Date(2024, 8, 1), 6, 6],
  ['February from Monday to Sunday', new Date(2027, 1, 1), 0, 4],
])('lays out %s', (_, month, blanks, weeks) => {
  const [grid] = constructMonths(month, new Date(2030, 0, 1), month);
  expect(grid?.weeks[0]?.filter((cell) => !cell)).toHaveLength(blanks);
  expect(grid?.weeks).toHaveLength(weeks);
});

it('opens the days from the first to the last, both included', () => {
  const [grid] = constructMonths(today, new Date(2024, 2, 20), today);
  const open = grid?.weeks.flat().filter((cell) => cell && !cell.isDisabled);
  expect([open?.at(0), open?.at(-1)].map((cell) => cell?.value.getDate())).toEqual([8, 20]);
});

it.each([
  ['the only day', false, ONWARD_JOURNEY, { onWardDate: today, returnDate: '', tab: ONWARD_JOURNEY }, true],
  ['the onward day', true, ONWARD_JOURNEY, { onWardDate: today, returnDate: '', tab: RETURN_JOURNEY }, false],
  ['the return day', true, RETURN_JOURNEY, { onWardDate: 'held', returnDate: today, tab: ONWARD_JOURNEY }, true],
] as const)('takes a tap for %s', (_, isRoundTrip, tab, choice, isComplete) => {
  const held = new Date(2024, 2, 1);
  const onWardDate = choice.onWardDate === 'held' ? held : choice.onWardDate;
  const chosen = chooseDay({ onWardDate: held, returnDate: new Date(2024, 2, 5), tab }, today, isRoundTrip);
  expect(chosen).toEqual({ choice: { ...choice, onWardDate }, isComplete });
});
