/*
 * Opens a message strip when `label` changes to a new text and closes it again on a timer. The
 * strip stays mounted at height 0 between messages, which lets the height animate both ways.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocation } from 'react-router';
import { Text } from '#/components/Text';
import { baseStyleGuide } from '#/utils/styleGuide';
import { SuccessToastIcon } from '../icons';

const TIME_IN_SIGHT = 5000;

/** A green strip that slides open for each new message. The home page shows none. */
export function SuccessHandler({ label = '' }: { label?: string }) {
  const { pathname } = useLocation();
  const [isOpen, setIsOpen] = useState(false);
  // A ref rather than state, as remembering the text needs no render of its own.
  const lastShown = useRef('');
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);

  useEffect(() => {
    // The same text twice in a row opens the strip once, even with an empty label in between.
    if (!label || label === lastShown.current) return;
    lastShown.current = label;
    setIsOpen(true);
    // The third argument is passed on by `setTimeout`, so this calls `setIsOpen(false)`.
    timers.current.push(setTimeout(setIsOpen, TIME_IN_SIGHT, false));
  }, [label]);
  useEffect(() => () => timers.current.forEach(clearTimeout), []);

  // Comes after the hooks, so a message that arrives on the home page still counts as shown.
  if (pathname === '/') return null;
  return (
    <View role="status" style={[styles.strip, isOpen && styles.openStrip]}>
      <SuccessToastIcon width={20} height={20} />
      <Text style={styles.text}>{label}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    top: 70,
    zIndex: 2,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    width: '100%',
    height: 0,
    backgroundColor: '#38c172',
    overflow: 'hidden',
    transitionProperty: 'height',
    transitionDuration: '0.5s',
    transitionTimingFunction: 'ease-in-out',
  },
  openStrip: { height: 50 },
  text: { color: baseStyleGuide.baseLightTextColor, fontSize: baseStyleGuide.pseudoMediumFontSize },
});
