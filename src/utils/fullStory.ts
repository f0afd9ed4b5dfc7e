declare global {
  /** Present where the page loads the analytics service. */
  var FS: { identify(visitor: string): void } | undefined;
}

/** Means nothing outside of this run of the app. */
const visitor = Math.random().toString(36).slice(2);

export const identifyVisitor = () => globalThis.FS?.identify(visitor);
