import { useEffect } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import { useAddons } from './AddonsContext';
import { choicesNote } from './model/notes';
import { choicesOf } from './model/rules/choicesOf';
import { selectAddons } from './model/selectors';

/** Whoever loads the page anew finds what they have chosen; whoever leaves it has given that up, or sent it. */
export function useKeptChoices() {
  const { currentBooking } = useAddons();
  const choices = useSelector(
    (state: Parameters<typeof selectAddons>[0]) => choicesOf(selectAddons(state)),
    shallowEqual,
  );
  useEffect(() => choicesNote.keep(currentBooking, choices), [choices, currentBooking]);
  useEffect(() => choicesNote.forget, []);
}
