import { screen } from '@testing-library/react-native';
import { BookingRows } from '#/shared/FareBreakUp/BookingRows';
import { PaymentRows } from '#/shared/FareBreakUp/PaymentRows';
import { Row } from '#/shared/FareBreakUp/PriceRow';
import { PriceSheet } from '#/shared/FareBreakUp/PriceSheet';
import { JourneyDetails } from '#/shared/Trip/JourneyDetails';

/** "- ₹ 4,500.50" or "AED 20". */
const AMOUNT = /^(- )?\D{1,5} [\d,.]+$/;

interface Line {
  readonly title: string;
  readonly amount: number;
  /** The components around it. */
  readonly within: readonly unknown[];
}

interface Node {
  readonly type: unknown;
  readonly parent: Node | null;
  readonly children: readonly (Node | string)[];
}

function around(node: Node): readonly unknown[] {
  return node.parent ? [node.type, ...around(node.parent)] : [node.type];
}

/** Each amount, with the text before it. */
function readLines(part = screen.UNSAFE_root): readonly Line[] {
  const nodes: readonly Node[] = part.findAll(({ type }: Node) => type === 'Text');
  const texts = nodes.flatMap((node) => {
    const text = node.children.filter((child) => typeof child === 'string').join('');
    return text ? [{ text, node }] : [];
  });
  return texts.flatMap(({ text, node }, index) => {
    if (!AMOUNT.test(text)) return [];
    const size = Number(text.replace(/[^\d.]/g, ''));
    const amount = text.startsWith('-') ? -size : size;
    return [{ title: texts[index - 1]?.text ?? '', amount, within: around(node) }];
  });
}

const sumOf = (lines: readonly Line[]) => lines.reduce((total, { amount }) => total + amount, 0);

export type PriceList = ReturnType<typeof readPriceList>;

/** What a page says, and its price list, which is in a sheet if one is open. */
export function readPriceList() {
  const lines = readLines();
  const [sheet] = screen.UNSAFE_queryAllByType(PriceSheet).slice(-1);
  const listed = sheet ? readLines(sheet) : lines;
  const isRow = ({ within }: Line) => within.includes(Row);
  const ofFlights = listed.filter(({ within }) => within.includes(JourneyDetails));
  const flights = ofFlights.filter((line) => !isRow(line));
  const others = listed.filter(({ within }) => within.includes(BookingRows));
  const payments = listed.filter(({ within }) => within.includes(PaymentRows));
  return {
    lines,
    openFlight: sumOf(ofFlights.filter(isRow)),
    flights: flights.map(({ amount }) => amount),
    total: sumOf([...flights, ...others]),
    paid: -sumOf(payments),
    told: (title: string) => lines.findLast((line) => line.title.startsWith(title))?.amount,
  };
}
