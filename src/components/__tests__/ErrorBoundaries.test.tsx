import { render, screen } from '@testing-library/react-native';
import { ErrorBoundaries } from '../ErrorBoundaries';
import { Text } from '../Text';

function Broken(): never {
  throw new Error('No list');
}

it('leaves out the section that fails alone', () => {
  jest.spyOn(console, 'error').mockImplementation();
  render(
    <ErrorBoundaries>
      <Text>Search</Text>
      <Broken />
      <Text>Deals</Text>
    </ErrorBoundaries>,
  );
  expect(screen.getAllByText(/./)).toHaveLength(2);
});
