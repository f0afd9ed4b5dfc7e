import { render, screen } from '@testing-library/react-native';
import { EachAlone } from '#/components/EachAlone';
import { Text } from '#/components/Text';

function Broken(): never {
  throw new Error('No list');
}

it('leaves out the section that fails alone', () => {
  jest.spyOn(console, 'error').mockImplementation();
  render(
    <EachAlone>
      <Text>Search</Text>
      <Broken />
      <Text>Deals</Text>
    </EachAlone>,
  );
  expect(screen.getAllByText(/./)).toHaveLength(2);
});
