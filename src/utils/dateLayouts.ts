type DateLayout = 'DDMMYYYY' | 'YYYYMMDD' | 'YYYY-MM-DD' | 'hh:mm:ss' | 'ISO8061';

function splitDate(text: string, layout: DateLayout, separator?: string) {
  switch (layout) {
    case 'DDMMYYYY':
      return (separator ? text.split(separator) : [text.slice(0, 2), text.slice(2, 4), text.slice(4)]).reverse();
    case 'YYYYMMDD':
      return separator ? text.split(separator) : [text.slice(0, 4), text.slice(4, 6), text.slice(6)];
    case 'YYYY-MM-DD':
      return text.split('-');
    case 'hh:mm:ss':
      return text.split(':');
    case 'ISO8061':
      return text.split(/\D/).slice(0, 6);
  }
}

/** The local date in a text of a fixed layout, at midnight unless it has a time; null without one. A zone is ignored. */
export function getDateObj(text: string, layout: DateLayout, separator?: string, now = new Date()) {
  const parts = splitDate(text, layout, separator).map((part) => Number.parseInt(part, 10));
  const [first = Number.NaN, second = Number.NaN, third = Number.NaN, ...time] = parts;
  if (Number.isNaN(first + second + third)) return null;
  if (layout === 'hh:mm:ss') {
    return new Date(now.getFullYear(), now.getMonth(), now.getDate(), first, second, third);
  }
  const [hours = 0, minutes = 0, seconds = 0] = time;
  return new Date(first, second - 1, third, hours, minutes, seconds);
}
