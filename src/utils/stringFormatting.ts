const NUMBER_WORDS = ['', 'One ', 'Two ', 'Three ', 'Four ', 'Five ', 'Six ', 'Seven ', 'Eight ', 'Nine ', 'Ten '];

/** Commas between the thousands of a number that has no more than two decimals. */
export const groupThousands = (digits: string) => digits.replace(/\B(?=(\d{3})+(?!\d))/g, ',');

/** Sums carry errors far behind the decimal point, as in 360.29999999999995, which must not cost a paisa. */
const withoutNoise = (amount: number) => String(Number(amount.toFixed(6)));

/** Cuts to two decimals, never rounds. */
function getCurrencyFormatting(amount: string | number | null | undefined) {
  if (!amount) return amount;
  const text = typeof amount === 'number' ? withoutNoise(amount) : amount;
  const [leadingNumber = text] = text.match(/^-?\d+(\.\d{0,2})?/) ?? [];
  return groupThousands(leadingNumber);
}

const numberInWords = (count: number) => NUMBER_WORDS[count] ?? count;

function trimSpacesInObject<T extends object>(record: T): T;
function trimSpacesInObject(record: object) {
  return Object.fromEntries(
    Object.entries(record).map(([key, value]) => [key, typeof value === 'string' ? value.trim() : value]),
  );
}

const capitalize = (word: string) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();

/** Every word with a capital at its start only. */
function camelize(text: string): string;
function camelize<T>(text: T | string): T | string;
function camelize(text: string | null | undefined) {
  return text ? text.split(' ').map(capitalize).join(' ') : text;
}

export const stringFormatting = { getCurrencyFormatting, numberInWords, trimSpacesInObject, camelize };
