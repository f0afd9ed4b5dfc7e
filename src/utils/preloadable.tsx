import { type ComponentType, lazy, useState } from 'react';

/**
 * `lazy` for a screen that can load before it is needed. One that is there shows at once: React would hide it behind
 * the loader for 300 ms all the same.
 */
export function preloadable<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) {
  const Lazy = lazy(load);
  let Loaded: ComponentType<Props> | undefined;

  // biome-ignore lint/correctness/noComponentHookFactories: screens are made at module level, never in a render
  function Screen(props: Props) {
    const [Content] = useState<ComponentType<Props>>(() => Loaded ?? Lazy);
    return <Content {...props} />;
  }
  /** Where it fails, the first use tries again. */
  const preload = () => {
    load().then(
      (chunk) => {
        Loaded = chunk.default;
      },
      () => undefined,
    );
  };
  return Object.assign(Screen, { preload });
}
