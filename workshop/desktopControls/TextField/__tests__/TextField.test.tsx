/*
 * Tests TextField through its rendered input: which texts some variants take, how typed text gives
 * way to the owner's value, and how a day is picked from the calendar. The two mocks are shared by
 * the tests and cleared before each one, so the call lists can be compared as a whole.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { TextField } from '..';

const onChange = jest.fn();
const onFocusChanged = jest.fn();
const field = (label: string) => screen.getByLabelText(label);

beforeEach(() => {
  onChange.mockClear();
  onFocusChanged.mockClear();
});

// An undefined third column means that the text is refused. The first two password rows stand on
// either side of the limit: 16 characters pass and 17 do not.
it.each([
  ['firstName', 'asha devi', 'ASHA DEVI'],
  ['lastName', 'o-neil', undefined],
  ['lastName', 'rao2', undefined],
  ['newPassword', '0123456789abcdef', '0123456789abcdef'],
  ['newPassword', '0123456789abcdefg', undefined],
  [undefined, 'any-thing 1', 'any-thing 1'],
] as const)('the variant %s makes of "%s": %s', (variant, typed, taken) => {
  render(<TextField label="Field" variant={variant} value="before" onChangeText={onChange} />);
  fireEvent.changeText(field('Field'), typed);
  expect(onChange.mock.calls).toEqual(taken === undefined ? [] : [[taken]]);
  expect(field('Field').props.value).toBe(taken ?? 'before');
});

it('holds what was typed until its owner passes another value', () => {
  const { rerender } = render(<TextField label="Field" value="" />);
  fireEvent.changeText(field('Field'), 'typed');
  // Only errorMsg differs here, so a new render with the same value must keep the typed text.
  rerender(<TextField label="Field" value="" errorMsg="Too short" />);
  expect(field('Field').props.value).toBe('typed');
  rerender(<TextField label="Field" value="other" />);
  expect(field('Field').props.value).toBe('other');
});

it('takes a date from its calendar alone, and closes it', async () => {
  const pickerProps = { minDate: '2010-01-01', maxDate: '2020-12-31', currentDate: '2015-03-10' };
  render(
    <TextField
      variant="datepicker"
      label="Birthday"
      value="2015-03-10"
      pickerProps={pickerProps}
      onChangeText={onChange}
      onFocusChanged={onFocusChanged}
    />,
  );
  fireEvent.press(field('Birthday 10 Mar 2015'));
  fireEvent.press(await screen.findByLabelText('Friday, 13 March 2015'));
  // Months count from 0 in the Date constructor, so 2 is March.
  expect(onChange).toHaveBeenCalledWith(new Date(2015, 2, 13));
  // One opening and one closing, in that order: the pick itself must end the focus.
  expect(onFocusChanged.mock.calls).toEqual([[true], [false]]);
  expect(screen.queryByLabelText('Friday, 13 March 2015')).toBeNull();
});
