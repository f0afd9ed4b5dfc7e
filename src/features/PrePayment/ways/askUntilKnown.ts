const PATIENCE = 2_000;

/** Asks again until there is an answer, or until the returned function is called. */
export function askUntilKnown<T>(ask: () => Promise<T | undefined>, tell: (answer: T) => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isOver = false;
  const attempt = async () => {
    const answer = await ask().catch(() => undefined);
    if (isOver) return;
    if (answer === undefined) timer = setTimeout(attempt, PATIENCE);
    else tell(answer);
  };
  void attempt();
  return () => {
    isOver = true;
    clearTimeout(timer);
  };
}
