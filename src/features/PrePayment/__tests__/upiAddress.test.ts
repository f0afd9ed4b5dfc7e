import { chooseProvider, noUpiEntries, upiAddress } from '../model/rules/upiAddress';

it('takes a name along from provider to provider, each with its own handles', () => {
  const typed = { ...chooseProvider(noUpiEntries, 'gPay'), name: 'abc' };
  expect(upiAddress(typed)).toBe('abc@okaxis');
  expect(upiAddress({ ...typed, name: 'abc@ybl' })).toBe('abc@ybl');
  const others = chooseProvider(typed, 'others');
  expect(upiAddress(others)).toBe('');
  expect(upiAddress({ ...others, ownAddress: 'abc@bank' })).toBe('abc@bank');
  expect(upiAddress(chooseProvider(others, 'phonePe'))).toBe('abc@ybl');
});

it('is empty again once the name is', () => expect(upiAddress({ ...noUpiEntries, name: '' })).toBe(''));
