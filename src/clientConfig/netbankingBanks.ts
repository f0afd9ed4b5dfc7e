import { bankLogo } from './pictures';

/** Code at the payment gateway, label, and the number that the logo is named after. */
const rows = [
  ['NB_AXIS', 'Axis Bank', '607153'],
  ['NB_BOI', 'Bank of India', '508505'],
  ['NB_BOM', 'Bank of Maharashtra', '607387'],
  ['NB_CBI', 'Central Bank Of India', '607115'],
  ['NB_CORP', 'Union Bank of India (Erstwhile Corporation Bank)', '508500'],
  ['NB_FED', 'Federal Bank', '607363'],
  ['NB_HDFC', 'HDFC Bank', '607152'],
  ['NB_ICICI', 'ICICI Netbanking', '508534'],
  ['NB_IDBI', 'Industrial Development Bank of India', '607095'],
  ['NB_INDB', 'Indian Bank', '607105'],
  ['NB_INDUS', 'IndusInd Bank', '607189'],
  ['NB_IOB', 'Indian Overseas Bank', '607126'],
  ['NB_JNK', 'Jammu and Kashmir Bank', '607440'],
  ['NB_KARN', 'Karnataka Bank', '607270'],
  ['NB_KVB', 'Karur Vysya', '508662'],
  ['NB_SBI', 'State Bank of India', '508548'],
  ['NB_SOIB', 'South Indian Bank', '607439'],
  ['NB_UBI', 'Union Bank of India', '508500'],
  ['NB_VJYB', 'Vijaya Bank', '607075'],
  ['NB_YESB', 'Yes Bank', '607618'],
  ['NB_CUB', 'CityUnion', '607324'],
  ['NB_CANR', 'Canara Bank', '508532'],
  ['NB_CITI', 'Citi Bank NetBanking', '607485'],
  ['NB_KOTAK', 'Kotak Bank', '607420'],
  ['NB_CSB', 'Catholic Syrian Bank', '607082'],
  ['NB_OBC', 'Punjab National Bank (Erstwhile Oriental Bank of Commerce)', '607087'],
  ['NB_SCB', 'Standard Chartered Bank', '607394'],
  ['NB_TMB', 'Tamilnad Mercantile Bank', '607187'],
  ['NB_SARASB', 'Saraswat Bank', '652150'],
  ['NB_JSB', 'Janata Sahakari Bank', '607143'],
  ['NB_LVBCORP', 'Lakshmi Vilas Bank Corporate', '607058'],
  ['NB_LVB', 'Lakshmi Vilas Bank Retail', '607058'],
  ['NB_PMCB', 'Punjab and Maharashtra Coop Bank', '607057'],
  ['NB_PNJSB', 'Punjab and Sind Bank', '607088'],
  ['NB_PNBCORP', 'Punjab National Bank Corporate', '508568'],
  ['NB_PNB', 'Punjab National Bank Retail', '508568'],
  ['NB_SYNB', 'Canara Bank (Erstwhile e-Syndicate)', '508532'],
  ['NB_UCOB', 'UCO Bank', '607066'],
  ['NB_DBS', 'DBS Bank Ltd', '607578'],
  ['NB_DCBB', 'DCB BANK Business', '607290'],
  ['NB_AXISCORP', 'Axis Corporate Netbanking', '607153'],
  ['NB_IDFC', 'IDFC Bank', '608117'],
  ['NB_BANDHAN', 'Bandhan Bank', '508999'],
  ['NB_KJSB', 'Kalyan Janata Sahakari Bank', '607308'],
  ['NB_TJSB', 'TJSB', '607195'],
  ['NB_RBL', 'RBL', '607393'],
] as const;

interface NetbankingBank {
  readonly bankCode: string;
  readonly label: string;
  readonly code: string;
  readonly img: string;
}

const toBank = ([bankCode, label, code]: readonly [string, string, string]): NetbankingBank => ({
  bankCode,
  label,
  code,
  img: bankLogo(code),
});

export const netbankingList = rows.map(toBank);
export const testNetbankingList = [toBank(['NB_BILLDESKTEST', 'Billdesk Test Bank', '607153']), ...netbankingList];
