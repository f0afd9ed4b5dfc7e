/** Text that isn't escaped properly stays as it came. */
function decode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** Reads "?a=1&b=2", with or without its question mark. A "+" stays one: session tokens and dialling codes hold it. */
export function queryParams(query: string): Readonly<Record<string, string | undefined>> {
  const parts = query.replace(/^\?/, '').split('&').filter(Boolean);
  return Object.fromEntries(
    parts.map((part) => {
      const [name = '', ...value] = part.split('=');
      return [decode(name), decode(value.join('='))];
    }),
  );
}
