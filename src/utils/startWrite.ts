/** For records on the device that nobody waits for: the app goes on when one can't be written. */
export const startWrite = (writing: Promise<unknown>) => {
  writing.catch(() => undefined);
};
