export const Memoizer = {
  /** Remembers the results of a pure function by the JSON text of its arguments; an empty result is worked out anew. */
  memo<Arguments extends readonly unknown[], Result>(work: (...given: Arguments) => Result) {
    const results = new Map<string, Result>();
    return (...given: Arguments) => {
      const key = JSON.stringify(given);
      const known = results.get(key);
      if (known) return known;
      const result = work(...given);
      results.set(key, result);
      return result;
    };
  },
};
