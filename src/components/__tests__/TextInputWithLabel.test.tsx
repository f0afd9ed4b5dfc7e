import { fireEvent, render, screen } from '@testing-library/react-native';
import { TextInputWithLabel } from '../TextInputWithLabel';

const onChange = jest.fn();
const field = (label: string) => screen.getByLabelText(label);

it('shows a message and how much room is taken', () => {
  const inputProps = { key: 'code', value: 'ab', maxLength: 140, showRemainingChars: true };
  render(
    <TextInputWithLabel label="Code" errorMsg="No such code" inputProps={{ ...inputProps, onInputChange: onChange }} />,
  );
  expect(field('Code').props).toMatchObject({ value: 'ab', 'aria-invalid': true });
  screen.getByText('No such code');
  screen.getByText('2 /140 characters');

  fireEvent.changeText(field('Code'), 'abc');
  expect(onChange).toHaveBeenCalledWith('code', 'abc');
});
