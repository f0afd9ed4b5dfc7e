import { fireEvent, render, screen } from '@testing-library/react-native';
import { CInput } from '#/components/CInput';
import { notInNames } from '#/utils/typedCharacters';

it.each([
  [notInNames, 'Asha Rao', 'Asha Rao'],
  [notInNames, "O'Neil", 'ONeil'],
  [notInNames, '', ''],
  [undefined, 'Z12 34/5', 'Z12 34/5'],
])('leaves out what the field refuses (%s) and keeps the rest of "%s"', (refused, typed, kept) => {
  const onInputChange = jest.fn();
  render(
    <CInput
      isTextInput
      title="Entry"
      content="before"
      refused={refused}
      onInputChange={onInputChange}
      callBackArguments={['key', 2]}
    />,
  );
  fireEvent.changeText(screen.getByLabelText('Entry'), typed);
  expect(onInputChange).toHaveBeenCalledWith(kept, 'key', 2);
});

it('reports the capitals that it shows', () => {
  const onInputChange = jest.fn();
  render(<CInput isTextInput toUpperCase title="Last Name" content="rao" onInputChange={onInputChange} />);
  const input = screen.getByLabelText('Last Name');
  fireEvent.changeText(input, 'rao k');

  expect(input.props.value).toBe('RAO');
  expect(onInputChange).toHaveBeenCalledWith('RAO K');
});

it("takes an e-mail address without the blank that a phone's keyboard puts behind it", () => {
  const onInputChange = jest.fn();
  render(<CInput isTextInput keyboardType="email-address" title="Email" onInputChange={onInputChange} />);
  fireEvent.changeText(screen.getByLabelText('Email'), 'asha@example.com ');
  expect(onInputChange).toHaveBeenCalledWith('asha@example.com');
});
