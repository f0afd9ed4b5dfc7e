/*
 * The page with the search form and the banners, where a search can be typed or spoken. Both ways
 * end in showFlights. A spoken one has to be put into the form first, while a typed one is there
 * already and is reported to the voice assistant instead.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView } from 'react-native';
import { useStore } from 'react-redux';
import { acrossWindow } from '#/components/Centred';
import type { AppState } from '#/features/App/model/appState';
import { slangUtils, type VoiceQuery } from '#/utils/slangUtils';
import { Banners } from './Banners';
import { setForm } from './model/actions';
import { spokenForm } from './model/rules/spokenQuery';
import { type StatusSearch, searchOf } from './model/rules/statusSearch';
import { selectFlightStatus } from './model/selectors';
import { SearchFields } from './SearchFields';
import { useShowFlights } from './useShowFlights';

/** Answers what travellers ask the voice assistant, which is there as long as the form. */
function useSpokenQuestions(showFlights: (search: StatusSearch) => void) {
  const { getState, dispatch } = useStore<AppState>();
  // An effect event sees the showFlights of the latest drawing without being a dependency, so the
  // effect below registers once for as long as the page is there.
  const answer = useEffectEvent((query: VoiceQuery) => {
    const form = spokenForm(query, selectFlightStatus(getState()));
    // A question that yields no form changes neither the store nor the address.
    if (!form) return;
    dispatch(setForm(form));
    showFlights(searchOf(form));
  });

  useEffect(() => {
    const endAnswers = slangUtils.registerSlangForFlighStatusSuccess((query) => answer(query));
    slangUtils.show();
    // Without this a question asked on another page would still be answered from here.
    return () => {
      slangUtils.hide();
      endAnswers();
    };
  }, []);
}

export function SearchScreen() {
  const showFlights = useShowFlights();
  useSpokenQuestions(showFlights);

  const search = (typed: StatusSearch) => {
    slangUtils.notifyNonVoiceStatusQuery(typed);
    showFlights(typed);
  };
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={acrossWindow}>
      <SearchFields onSearch={search} />
      <Banners />
    </ScrollView>
  );
}
