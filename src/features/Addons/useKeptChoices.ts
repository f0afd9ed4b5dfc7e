import { useEffect } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import { useAddons } from './AddonsContext';
import { choicesNote } from './model/notes';
import { choicesOf } from './model/rules/choicesOf';
import { selectAddons } from './model/selectors';

/** What was chosen outlasts a reload; leaving the page gives it up, unless it was sent. */
export function useKeptChoices() {
  const { currentBooking } = useAddons();
  const choices = useSelector(
    (state: Parameters<typeof selectAddons>[0]) => choicesOf(selectAddons(state)),
    shallowEqual,
  );
  useEffect(() => choicesNote.keep(currentBooking, choices), [choices, currentBooking]);
  useEffect(() => choicesNote.forget, []);
}
