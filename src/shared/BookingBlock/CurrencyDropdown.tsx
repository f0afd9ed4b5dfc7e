/*
 * Shows the currency of a search and lets the user pick another one from the meta info. The choice
 * isn't kept here: it goes to the store as an action, and the selected code is read back from the
 * search through searchCurrency. Whether the panel is open is held by the list that the caller
 * passes in.
 */
import { useContext, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { Dropdown } from '#/components/Dropdown';
import { DropdownContent } from '#/components/DropdownContent';
import { DropdownLabel } from '#/components/DropdownLabel';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { setCurrencyCode } from '#/features/App/model/actions';
import { searchCurrency } from '#/features/SearchPage/model/rules/searchCurrency';
import type { SearchParams } from '#/types/search';
import { MetaInfoContext } from '#/utils/appContexts';
import { baseStyleGuide } from '#/utils/styleGuide';
import { downArrow } from './downArrow';
import type { BlockList } from './useOpenList';

export function CurrencyDropdown({ search, list }: { search: SearchParams; list: BlockList }) {
  const dispatch = useDispatch();
  const { availableCurrencies = [] } = useContext(MetaInfoContext);
  const selected = searchCurrency(search);
  // An empty list counts as no restriction, so a currency isn't replaced just because the meta
  // info names none. With USD selected, an empty list keeps it, while a list of INR and EUR makes
  // this false.
  const isOffered = availableCurrencies.length === 0 || availableCurrencies.some(({ id }) => id === selected);

  // Runs when isOffered flips, not at each change of currency. If INR isn't in the list either,
  // isOffered stays false and the effect doesn't repeat, so the fallback can't loop.
  useEffect(() => {
    if (!isOffered) dispatch(setCurrencyCode({ currency: 'INR' }));
  }, [isOffered]);

  const choose = (currency: string) => {
    dispatch(setCurrencyCode({ currency }));
    list.close();
  };
  return (
    <Dropdown visible={list.isOpen} onOutsideClickHandler={list.close} extStyles={{ wrapperStyles: styles.dropdown }}>
      <DropdownLabel
        title="Currency"
        label={selected}
        icon={downArrow}
        onClickHandler={list.isOpen ? list.close : list.open}
        testID="home-page-currency"
      />
      <DropdownContent visible={list.isOpen} isAtRight isCurrrencyDropdown extStyles={{ container: styles.panel }}>
        {availableCurrencies.map(({ id, text }) => (
          <Touchable
            key={id}
            aria-label={`${id}, ${text.trim()}`}
            aria-pressed={id === selected}
            onPress={() => choose(id)}
            style={[styles.row, id === selected && styles.selectedRow]}
          >
            <Text>{id}</Text>
          </Touchable>
        ))}
      </DropdownContent>
    </Dropdown>
  );
}

const styles = StyleSheet.create({
  dropdown: { flex: 3 },
  panel: { width: 140, height: 200 },
  row: { paddingVertical: 10, paddingHorizontal: baseStyleGuide.defaultPadding },
  selectedRow: { backgroundColor: baseStyleGuide.galleryApproxColor },
});
