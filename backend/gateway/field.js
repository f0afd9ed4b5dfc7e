// One field of the card form. Only the gateway ever sees what is typed here.
const { name, codeLength, cards } = document.body.dataset;
const input = document.querySelector('input');
const knownCards = JSON.parse(cards);
let lengthOfCode = Number(codeLength);

const brands = { 3: 'AMEX', 4: 'VISA', 5: 'MASTERCARD', 6: 'RUPAY' };

/** The last digit of a card number follows from the others. */
const isCardNumber = (number) => {
  const digits = [...number].reverse().map((digit, place) => Number(digit) * (place % 2 ? 2 : 1));
  const sum = digits.reduce((total, digit) => total + (digit > 9 ? digit - 9 : digit), 0);
  return number.length >= 13 && sum % 10 === 0;
};

const rules = {
  card_number: isCardNumber,
  name_on_card: (text) => /\p{L}/u.test(text),
  card_exp_month: (month) => month >= 1 && month <= 12,
  card_exp_year: (year) => year.length === 2,
  security_code: (code) => code.length === lengthOfCode,
};

const entry = () => (name === 'name_on_card' ? input.value.trim() : input.value.replace(/\D/g, ''));

const cardDetails = (number) => {
  const known = knownCards.find(({ card_isin }) => number.startsWith(card_isin));
  const card_brand = known?.card_brand ?? brands[number[0]];
  const isAmex = card_brand === 'AMEX';
  const isWhole = isCardNumber(number) && number.length >= (isAmex ? 15 : 16);
  return { card_brand, card_isin: number.slice(0, 6), ...known, codeLength: isAmex ? 4 : 3, isWhole };
};

function tell(type) {
  const text = entry();
  const details = name === 'card_number' ? cardDetails(text) : {};
  const isExpiry = name.startsWith('card_exp');
  const message = { type, empty: !text, valid: Boolean(text) && rules[name](text), ...details };
  parent.postMessage(isExpiry ? { ...message, value: text } : message, '*');
}

input.addEventListener('input', () => {
  const isAtEnd = input.selectionStart === input.value.length;
  if (name === 'card_number' && isAtEnd) input.value = entry().replace(/(.{4})(?=.)/g, '$1 ');
  else if (name !== 'name_on_card' && /\D/.test(input.value) && isAtEnd) input.value = entry();
  tell('change');
});

/** A whole card number has led here. Whoever presses Tab behind it wants no more than that. */
let hasTakenOver = false;

input.addEventListener('keydown', (event) => {
  if (hasTakenOver && event.key === 'Tab' && !event.shiftKey) event.preventDefault();
  hasTakenOver = false;
});

window.addEventListener('message', async ({ data }) => {
  if (data.isNext) {
    hasTakenOver = true;
    parent.postMessage({ takesOver: true }, '*');
  }
  if (data.codeLength) {
    lengthOfCode = data.codeLength;
    input.maxLength = lengthOfCode;
    input.placeholder = '1234'.slice(0, lengthOfCode);
    tell('change');
  }
  if (data.tokenize) {
    const answer = await fetch('cards', { method: 'POST', body: entry() });
    parent.postMessage({ card: await answer.json() }, '*');
  }
});

window.addEventListener('focus', () => input.focus());

tell('onready');
