import { fireEvent, render, screen } from '@testing-library/react-native';
import { CountryCodeDropdown, searchCountries } from '#/components/CountryCodeDropdown';
import type { CountryInfo } from '#/types/country';

const country = (name: string, code: string): CountryInfo => ({ name, code, dial_code: `+${code.length}`, flag: '' });
const countries = [country('Côte d’Or (West)', 'CW'), country('India', 'IN'), country('Indonesia', 'ID')];

it.each([
  ['IND', ['India', 'Indonesia']],
  [' india ', ['India']],
  ['   ', ['Côte d’Or (West)', 'India', 'Indonesia']],
  ['(', ['Côte d’Or (West)']],
  ['.', []],
])('finds for "%s" %j', (search, names) => {
  expect(searchCountries(countries, search).map(({ name }) => name)).toEqual(names);
});

it('starts with India, reports the chosen country and closes', () => {
  const onUpdateCountryCode = jest.fn();
  const onDropdownChange = jest.fn();
  render(
    <CountryCodeDropdown
      onUpdateCountryCode={onUpdateCountryCode}
      onDropdownChange={onDropdownChange}
      journeyKey="journey"
      paxKey={3}
    />,
  );
  fireEvent.press(screen.getByText(' +91'));
  fireEvent.changeText(screen.getByPlaceholderText('Search'), 'indones');
  fireEvent.press(screen.getByText(/Indonesia/));

  const indonesia = expect.objectContaining({ code: 'ID', dial_code: '+62' });
  expect(onUpdateCountryCode).toHaveBeenCalledWith('ID', indonesia, 'journey', 3);
  expect(onDropdownChange.mock.calls).toEqual([[true], [false]]);
});
