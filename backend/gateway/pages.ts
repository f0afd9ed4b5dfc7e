import { html, raw } from 'hono/html';
import { sampleCards } from '../data/cards';

const frame = (title: string, look: string, content: unknown) => html`<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<link rel="icon" href="data:,">
<style>${raw(look)}</style>
</head>
${content}
</html>`;

const fieldLook = `
html, body { height: 100%; margin: 0; }
input::placeholder { color: #757575; }`;

const hints: Readonly<Record<string, { autocomplete: string; length: number }>> = {
  card_number: { autocomplete: 'cc-number', length: 23 },
  name_on_card: { autocomplete: 'cc-name', length: 60 },
  card_exp_month: { autocomplete: 'cc-exp-month', length: 2 },
  card_exp_year: { autocomplete: 'cc-exp-year', length: 2 },
  security_code: { autocomplete: 'cc-csc', length: 3 },
};

/** A field of the card form, for a frame of its own. */
export function fieldPage({ name = '', title = '', placeholder = '', look = '', codeLength = '3' }) {
  const { autocomplete = 'off', length = 60 } = hints[name] ?? {};
  const isSecret = name === 'security_code';
  const cards = JSON.stringify(sampleCards.map(({ isRefused, ...card }) => card));
  return frame(
    title,
    fieldLook,
    html`<body data-name="${name}" data-code-length="${codeLength}" data-cards="${cards}">
<input type="${isSecret ? 'password' : 'text'}" inputmode="${name === 'name_on_card' ? 'text' : 'numeric'}"
  autocomplete="${autocomplete}" maxlength="${isSecret ? codeLength : length}"
  placeholder="${placeholder}" aria-label="${title}" style="${look}">
<script src="field.js"></script>
</body>`,
  );
}

const bankLook = `
body { margin: 0; padding: 48px 16px; background: #f2f4f7; color: #222; font: 16px/1.5 system-ui, sans-serif; }
main { max-width: 360px; margin: auto; padding: 24px; border-radius: 8px; background: #fff; text-align: center; }
strong { display: block; margin: 16px 0; font-size: 28px; }
button { width: 100%; margin-top: 12px; padding: 14px; border: 1px solid #1a56a8; border-radius: 6px; cursor: pointer;
  font: inherit; background: #fff; color: #1a56a8; }
button[value="approve"] { background: #1a56a8; color: #fff; }`;

interface BankRequest {
  readonly orderId: string;
  readonly method: string;
  readonly amount: string;
}

/** Where the bank asks its customer. */
export const bankPage = ({ orderId, method, amount }: BankRequest) =>
  frame(
    'Your bank',
    bankLook,
    html`<body>
<main>
<h1>Your bank</h1>
<p>Velora asks for a payment of</p>
<strong>${amount}</strong>
<p>Order ${orderId}</p>
<form method="post" action="bank">
<input type="hidden" name="order_id" value="${orderId}">
<input type="hidden" name="method" value="${method}">
<input type="hidden" name="amount" value="${amount}">
<button name="choice" value="approve">Approve</button>
<button name="choice" value="decline">Decline</button>
</form>
</main>
<script>
// A browser may show the page as it was left, after the order was paid.
addEventListener('pageshow', ({ persisted }) => persisted && location.reload());
</script>
</body>`,
  );
