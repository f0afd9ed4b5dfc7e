/** Spellings that sound alike. */
const SOUNDS = [
  ['ee', 'i'],
  ['u', 'oo'],
] as const;

/** The name with one `found` replaced: a version for each place where it stands. */
const replacedOnce = (name: string, found: string, replacement: string) =>
  [...name.matchAll(new RegExp(found, 'g'))].map(
    ({ index }) => name.slice(0, index) + replacement + name.slice(index + found.length),
  );

const hasOtherSound = (booked: string, changed: string) =>
  SOUNDS.some(([one, other]) =>
    [...replacedOnce(booked, one, other), ...replacedOnce(booked, other, one)].includes(changed),
  );

/** An initial stays what it is, unless words were joined or parted. */
function hasOtherInitial(booked: string, changed: string) {
  const words = booked.split(' ');
  const changedWords = changed.split(' ');
  return words.length === changedWords.length && words.some((word, i) => word.length === 1 && word !== changedWords[i]);
}

/** At most one character was added, removed or replaced. */
function hasOneEdit(booked: string, changed: string) {
  const place = [...booked].findIndex((letter, i) => letter !== changed[i]);
  if (place < 0) return changed.length <= booked.length + 1;
  const [rest, changedRest] = [booked.slice(place), changed.slice(place)];
  return rest.slice(1) === changedRest.slice(1) || rest === changedRest.slice(1) || rest.slice(1) === changedRest;
}

/** Whether a traveller's full name may be corrected so: by one letter, or by a spelling that sounds alike. */
export function nameCorrectionUtils(bookedName: string, changedName: string) {
  const [booked, changed] = [bookedName.toLowerCase(), changedName.toLowerCase()];
  return !hasOtherInitial(booked, changed) && (hasOneEdit(booked, changed) || hasOtherSound(booked, changed));
}
