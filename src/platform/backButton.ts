import { useEffect, useEffectEvent, useState } from 'react';
import { BackHandler, Platform } from 'react-native';

type Registration = { readonly level: number; readonly goBack: () => void };

let lastLevel = 0;
const nextLevel = () => ++lastLevel;

const registrations: Registration[] = [];
let isListening = false;

const passToNewest = () => {
  const newest = registrations.at(-1);
  newest?.goBack();
  return newest !== undefined;
};

function register(registration: Registration) {
  if (!isListening) BackHandler.addEventListener('hardwareBackPress', passToNewest);
  isListening = true;
  registrations.push(registration);
  registrations.sort((one, other) => one.level - other.level);
}

/**
 * Ties Android's back button to `goBack` while the component is shown; without `goBack` the press goes to whatever
 * was there before. React runs a container's effects after those of its children, yet a child must come first:
 * so the order in which they were first drawn decides.
 */
export function useBackButton(goBack: (() => void) | undefined) {
  const [level] = useState(nextLevel);
  const runLatest = useEffectEvent(() => goBack?.());
  const isWanted = goBack !== undefined && Platform.OS === 'android';

  useEffect(() => {
    if (!isWanted) return;
    const registration = { level, goBack: () => runLatest() };
    register(registration);
    return () => {
      registrations.splice(registrations.indexOf(registration), 1);
    };
  }, [isWanted, level]);
}
