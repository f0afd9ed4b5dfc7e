/** Lets a path with its query travel as one query value. */
export const codecUrl = (text: string, pattern: string | RegExp, replacement: string) =>
  text.replace(pattern, replacement);
