/*
 * Shows the dial code of a country and opens a searchable list to pick another. The open flag
 * changes through `change` alone, so `onDropdownChange` hears of each opening and closing, whether
 * by trigger, outside click or choice. The chosen country is not kept here: it goes to
 * `onUpdateCountryCode`, and the trigger shows it once the caller passes it back as `selected`.
 */
import { useState } from 'react';
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { ActionSearchIcon, HomeDropdownIcon } from '#/icons';
import type { CountryInfo } from '#/types/country';
import { findCountry } from '#/utils/countries';
import { countryCodes } from '#/utils/countryCodes';
import { defaultCountryInfo } from '#/utils/defaultCountryInfo';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { bareInput } from './bareInput';
import { Dropdown } from './Dropdown';
import { DropdownContent } from './DropdownContent';
import { TextInput } from './TextInput';

type Props = {
  /**
   * Left out, it becomes `defaultCountryInfo`, so the trigger has a dial code from the start.
   */
  selected?: CountryInfo;
  onUpdateCountryCode(code: string, country: CountryInfo, journeyKey?: unknown, paxKey?: unknown): void;
  /**
   * Handed back untouched with the choice, like `paxKey`, so that one callback can serve several
   * fields and tell them apart.
   */
  journeyKey?: unknown;
  paxKey?: unknown;
  onDropdownChange?: (isOpen: boolean) => void;
  extStyles?: { readonly labelContainer?: StyleProp<ViewStyle> };
};

/**
 * Finds the text anywhere in the name, whatever its case: " IND " becomes "ind" and matches
 * "India" as well as "Indonesia". Blank text matches every name and so gives the whole list. Dial
 * codes are not searched.
 */
export function searchCountries(countries: readonly CountryInfo[], search: string) {
  const wanted = search.trim().toLowerCase();
  return countries.filter(({ name }) => name.toLowerCase().includes(wanted));
}

export function CountryCodeDropdown({ selected = defaultCountryInfo, extStyles, ...props }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const [search, setSearch] = useState('');

  // Sets the flag and tells the owner in one step; calling `setIsOpen` directly would leave the
  // owner with a stale state.
  const change = (opens: boolean) => {
    setIsOpen(opens);
    props.onDropdownChange?.(opens);
  };
  // Closes first, so the owner hears of the closing before the choice. Only the code is taken from
  // the row; the country handed out is the one `findCountry` gives for it, and if there is none
  // the list closes without an update.
  const choose = ({ code }: CountryInfo) => {
    change(false);
    const country = findCountry(code);
    if (country) props.onUpdateCountryCode(code, country, props.journeyKey, props.paxKey);
  };

  return (
    <Dropdown visible={isOpen} onOutsideClickHandler={() => change(false)}>
      <Touchable
        aria-label={`Country: ${selected.name}, ${selected.dial_code}`}
        aria-haspopup="menu"
        aria-expanded={isOpen}
        onPress={() => change(!isOpen)}
        style={[styles.label, extStyles?.labelContainer]}
      >
        <Text>{` ${selected.dial_code}`}</Text>
        <HomeDropdownIcon width={10} height={6} fill={baseStyleGuide.dustyGrayApproxColor} />
      </Touchable>
      <DropdownContent visible={isOpen} noTopArrow extStyles={{ container: styles.panel }}>
        <View style={styles.search}>
          <TextInput
            value={search}
            onChangeText={setSearch}
            autoFocus
            placeholder="Search"
            placeholderTextColor={baseStyleGuide.placeHolderTextColor}
            aria-label="Search"
            style={styles.searchInput}
          />
          <ActionSearchIcon width={15} height={15} fill={baseStyleGuide.dustyGrayApproxColor} />
        </View>
        <FlatList
          data={searchCountries(countryCodes, search)}
          keyExtractor={({ code }) => code}
          renderItem={({ item }) => (
            <Touchable role="menuitem" onPress={() => choose(item)} style={styles.country}>
              <Text>{`${item.dial_code} ${item.name}`}</Text>
            </Touchable>
          )}
          ListEmptyComponent={<Text style={styles.country}>No country found</Text>}
          keyboardShouldPersistTaps="handled"
          role="menu"
          style={styles.countries}
        />
      </DropdownContent>
    </Dropdown>
  );
}

/**
 * `panel` comes last in the style list of `DropdownContent` and so replaces its width of 80%. Its
 * fixed height is what makes the list scroll: `countries` takes the room left under the search
 * box. In `searchInput` the spread has to stay first, so that the values after it win.
 */
const styles = StyleSheet.create({
  label: {
    ...baseStyleSheet.fullBorder,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: 100,
    height: 45,
    paddingHorizontal: 10,
    borderRadius: baseStyleGuide.defaultBorderRadius,
    backgroundColor: baseStyleGuide.white,
  },
  panel: { width: 230, height: 218 },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    margin: 10,
    paddingRight: 10,
    borderWidth: 1,
    borderColor: baseStyleGuide.primaryOrange,
    borderRadius: baseStyleGuide.defaultBorderRadius,
  },
  searchInput: { ...bareInput, minHeight: 34, paddingHorizontal: 10 },
  countries: { flex: 1, maxHeight: 300 },
  country: { paddingHorizontal: 10, paddingVertical: 8 },
});
