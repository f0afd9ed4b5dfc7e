export { CountryCodeDropdown } from './CountryCodeDropdown';
