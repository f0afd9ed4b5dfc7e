import { render, screen } from '@testing-library/react-native';
import { ValuePicker } from '../ValuePicker';

it('offers nothing but what is chosen once it is locked: the wheels of iPhones turn all the same', () => {
  const options = ['Mr', 'Ms'].map((title) => ({ label: title, value: title }));
  const picker = (disabled: boolean) => (
    <ValuePicker label="Title" selectedValue="Ms" options={options} onChange={jest.fn()} disabled={disabled} />
  );
  const offered = () => screen.getByLabelText('Title').props.items.map(({ label }: { label: string }) => label);
  render(picker(false));
  expect(offered()).toEqual(['Mr', 'Ms']);
  screen.rerender(picker(true));
  expect(offered()).toEqual(['Ms']);
});
