/**
 * Builds the lookup from a voucher's code to the sentence that announces it. Each call pairs one
 * text with several codes, and the pairs of all calls are joined into one object; a code given
 * twice would keep its last text. Each sentence ends in '₹' without a space, so an amount of 500
 * reads 'worth upto ₹500'.
 */
const upTo = (text: string, ...codes: readonly string[]) =>
  codes.map((code) => [code, `${text} worth upto ₹`] as const);

/** What a voucher gives, by its code; its amount follows directly. */
export const titleForVoucherTypes: Readonly<Record<string, string>> = Object.fromEntries([
  ...upTo('Here’s your free meal voucher', 'TFMV', 'TLFMV'),
  ...upTo("Here's your free TarlaMax upgrade voucher", 'TFSV'),
  ...upTo('Here’s your free TarlaMax meal voucher', 'TLFSV'),
  ...upTo('Hey it’s your birthday! Here’s your free birthday meal voucher', 'TBMV', 'TLBMV'),
  ...upTo('Hey it’s your birthday! Here’s your free birthday TarlaMax voucher', 'TBSV', 'TLBSV'),
  ...upTo('Here’s your free flight voucher', 'TFFV', 'TLFFV'),
  ...upTo('Here’s your free change/cancellation flight voucher', 'TCFV', 'TLCFV'),
  ...upTo('Here’s your Velora Halcyon Voucher', 'AXMSCV', 'AXSCRV', 'AXSCPV'),
  ...upTo('Here’s your Velora Halcyon Black Voucher', 'AXMSCB', 'AXSBCR', 'AXSCPB'),
  ...upTo('Here’s your Free TarlaMax Upgrade Voucher', 'AXSCSV'),
  ...upTo('Here’s your Free Meal Voucher', 'AXSCMV'),
  ...upTo('Here’s your Free Change/Cancellation Voucher', 'AXSCFV', 'AXTCFV'),
]);
