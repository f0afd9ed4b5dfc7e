import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from './Text';

const SETTLING_TIME = 1000;

/** Unseen: says a text to screen readers whenever it has changed, once it has settled. */
export function SpokenChange({ text }: { text: string }) {
  const known = useRef(text);
  const [spoken, setSpoken] = useState('');
  useEffect(() => {
    if (text === known.current) return;
    const timer = setTimeout(() => {
      known.current = text;
      setSpoken(text);
    }, SETTLING_TIME);
    return () => clearTimeout(timer);
  }, [text]);
  return (
    <Text aria-live="polite" style={styles.unseen}>
      {spoken}
    </Text>
  );
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0 },
});
