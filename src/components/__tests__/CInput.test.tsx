import { fireEvent, render, screen } from '@testing-library/react-native';
import { CInput } from '#/components/CInput';

it.each([
  ['First Name', 'Asha Rao', true],
  ['First Name', 'Asha9', false],
  ['First Name', '', true],
  ['Last Name', "O'Neil", false],
  ['Mobile Number', '9812345678', true],
  ['Mobile Number', '+91 98123', false],
  ['Passport', 'Z12 34/5', true],
])('%s takes "%s": %s', (title, typed, isTaken) => {
  const onInputChange = jest.fn();
  render(
    <CInput isTextInput title={title} content="before" onInputChange={onInputChange} callBackArguments={['key', 2]} />,
  );
  fireEvent.changeText(screen.getByLabelText(title), typed);

  expect(onInputChange.mock.calls).toEqual(isTaken ? [[typed, 'key', 2]] : []);
});

it('leaves the contact number of a booking to its own checks', () => {
  const onInputChange = jest.fn();
  render(<CInput isTextInput title="Mobile Number" testID="booking-page-mobile" onInputChange={onInputChange} />);
  fireEvent.changeText(screen.getByLabelText('Mobile Number'), '+91 98123');

  expect(onInputChange).toHaveBeenCalledWith('+91 98123');
});

it('filters the capitals that it reports', () => {
  const onInputChange = jest.fn();
  render(<CInput isTextInput toUpperCase title="Last Name" content="rao" onInputChange={onInputChange} />);
  const input = screen.getByLabelText('Last Name');
  fireEvent.changeText(input, 'rao k');

  expect(input.props.value).toBe('RAO');
  expect(onInputChange).toHaveBeenCalledWith('RAO K');
});
