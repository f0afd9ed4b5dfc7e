import type { Store } from 'redux';
import { addError, deleteErrorItem, storeRecentSearch } from '#/features/App/model/actions';
import type { AppState } from '#/features/App/model/appState';
import { searchCurrency } from '#/features/SearchPage/model/rules/searchCurrency';
import { navigation } from '#/platform/navigation';
import type { SearchParams } from '#/types/search';
import { searchParamsUtils } from '#/utils/searchParamsUtils';
import { makeSearchParams } from '#/utils/searchQuery';

const { isSearchError, isSearchParamsCorrect } = searchParamsUtils;

/** Opens the results of a search, or says what it lacks. */
export function startSearch(
  { getState, dispatch }: Pick<Store<AppState>, 'getState' | 'dispatch'>,
  search: SearchParams,
  open: (address: string) => void = navigation.push,
) {
  for (const item of getState().app.errorList.filter(isSearchError)) dispatch(deleteErrorItem(item));
  const { error } = isSearchParamsCorrect(search);
  if (error) {
    dispatch(addError(error));
    return;
  }
  const currency = searchCurrency(search);
  dispatch(storeRecentSearch({ ...search, currency }));
  open(`/search?${makeSearchParams({ ...search, currency })}`);
}
