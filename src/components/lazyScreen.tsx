import { type ComponentType, lazy, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigation } from '#/platform/navigation';
import { reloadPage } from '#/platform/restartApp';
import { whenIdle } from '#/platform/whenIdle';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useOnOpening } from '#/utils/useOnOpening';
import { CButton } from './CButton';
import { Header } from './Header';
import { Text } from './Text';

/** Milliseconds without an arrival before the next one is loaded ahead: whatever was tapped meanwhile goes first. */
const SHORT_QUIET = 100;

type Load<Props> = () => Promise<{ default: ComponentType<Props> }>;
type NoticeProps = { retry: () => void };

const Notice = ({ retry }: NoticeProps) => (
  <View role="alert" style={styles.notice}>
    <Text style={styles.text}>This could not be loaded. Please check your Internet connection and try again.</Text>
    <CButton actionText="Try Again" onPress={retry} testID="load-again" />
  </View>
);

const ScreenNotice = ({ retry }: NoticeProps) => (
  <View role="main" style={styles.screen}>
    <Header isBackButton backButton={{ cb: navigation.goBack }} />
    <Notice retry={retry} />
  </View>
);

function onFirstUse<Props extends object>(load: Load<Props>, FailureNotice: ComponentType<NoticeProps>) {
  let Loaded: ComponentType<Props> | undefined;

  const loadAndKeep = async () => {
    const chunk = await load();
    Loaded = chunk.default;
    return chunk;
  };
  /** `lazy` keeps its outcome: each attempt needs a new one. */
  const attempt = (recover?: () => Promise<unknown>) =>
    lazy(() =>
      loadAndKeep().catch(async () => {
        await recover?.();
        return { default: Failed };
      }),
    );
  let First = attempt();

  function Failed(props: Props) {
    const [Next, setNext] = useState<ComponentType<Props>>();
    const forget = () => {
      First = attempt();
    };
    // Opened once more, the screen tries again by itself.
    useOnOpening(() => forget);
    if (Next) return <Next {...props} />;
    // Some browsers keep a module that failed for as long as the page lives.
    return <FailureNotice retry={() => setNext(() => attempt(reloadPage))} />;
  }

  function Screen(props: Props) {
    // One that is there shows at once: React would hide it behind the loader for 300 ms all the same.
    const [Content] = useState<ComponentType<Props>>(() => Loaded ?? First);
    return <Content {...props} />;
  }
  /** Tells whether it is there. Where it fails, the first use tries again. */
  const preload = () =>
    loadAndKeep().then(
      () => true,
      () => false,
    );
  return Object.assign(Screen, { preload });
}

/**
 * A screen whose code loads on its first use, or before it with `preload`. Where that fails, it says so in its own
 * place, with a way back, and leaves all others as they are.
 */
export const lazyScreen = <Props extends object>(load: Load<Props>) => onFirstUse(load, ScreenNotice);

/** The same for what stands in a page or dialog that has a way back of its own. */
export const lazyPart = <Props extends object>(load: Load<Props>) => onFirstUse(load, Notice);

/** The same for what nobody asked for, and nobody misses. */
export const lazyExtra = <Props extends object>(load: Load<Props>) => onFirstUse(load, () => null);

type Preloaded = { readonly preload: () => Promise<boolean> };

/**
 * Loads what a page leads to, so that it is there at the tap: once nothing else is going on, one after the other.
 * Whoever taps before that shares a slow line with one of them, not with all. The first that fails ends it: the line
 * may be down, and some browsers would keep each failure. The returned function ends it, too: whoever has left the page
 * waits for another one.
 */
export function preloadWhenIdle(screens: readonly Preloaded[]) {
  let isLeft = false;
  const loadNext = ([next, ...others]: readonly Preloaded[], quiet?: number) => {
    if (!next) return;
    whenIdle(async () => {
      if (!isLeft && (await next.preload())) loadNext(others, SHORT_QUIET);
    }, quiet);
  };
  loadNext(screens);
  return () => {
    isLeft = true;
  };
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: baseStyleGuide.white },
  notice: { flexGrow: 1, gap: 24, alignItems: 'center', justifyContent: 'center', padding: 24 },
  text: { textAlign: 'center' },
});
