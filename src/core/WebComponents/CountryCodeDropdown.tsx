/*
 * Draws a button with the chosen country and, while open, a panel with a search field and the
 * matching countries. The chosen country belongs to the owner, who passes it in as `selected` and
 * hears of a new one through `onUpdateCountryCode`; the component itself keeps just whether the
 * panel is open and the search text. A tap on a row closes the panel first, then looks the country
 * up by its code and reports it. Opening and closing run through one function, so that
 * `onDropdownChange` hears of both.
 */
import { type KeyboardEvent, useState } from 'react';
import { FlatList, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '#/components/Text';
import { TextInput } from '#/components/TextInput';
import { Touchable } from '#/components/Touchable';
import { ActionSearchIcon, HomeDropdownIcon } from '#/icons';
import type { CountryInfo } from '#/types/country';
import { countryCodes } from '#/utils/countryCodes';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';

type Props = {
  selected?: CountryInfo;
  /** Starts without a country instead of with India. */
  noDefault?: boolean;
  /**
   * The two keys come back just as they were passed in, so that one handler can tell several
   * dropdowns apart.
   */
  onUpdateCountryCode(code: string, country: CountryInfo, journeyKey?: unknown, paxKey?: unknown): void;
  journeyKey?: unknown;
  paxKey?: unknown;
  /**
   * Takes the place of the standard list in the panel. Its codes must also occur in
   * `countryCodes`: a tap on an unknown one closes the panel and reports nothing.
   */
  customCountryCodes?: readonly CountryInfo[];
  countryNameOnlyMode?: boolean;
  labelText?: string;
  disabled?: boolean;
  onDropdownChange?: (isOpen: boolean) => void;
  extStyles?: {
    readonly labelContainer?: StyleProp<ViewStyle>;
    readonly labelFont?: StyleProp<TextStyle>;
    readonly arrowWrapper?: StyleProp<ViewStyle>;
    readonly arrowWidth?: string;
    readonly arrowHeight?: string;
    readonly dropdownStyle?: StyleProp<ViewStyle>;
    readonly contentContainer?: StyleProp<ViewStyle>;
  };
};

/**
 * Built once, when the module loads, for the default country and for the lookup after a tap. If a
 * code occurred twice, the later entry would win.
 */
const countriesByCode = new Map(countryCodes.map((country) => [country.code, country]));

/**
 * Finds the text anywhere in the name, whatever the case: " IND " becomes "ind", which is in
 * "India". An empty or blank search matches every name, so the whole list comes back in its own
 * order. Dial codes are not searched.
 */
export function searchCountries(countries: readonly CountryInfo[], search: string) {
  const wanted = search.trim().toLowerCase();
  return countries.filter(({ name }) => name.toLowerCase().includes(wanted));
}

export function CountryCodeDropdown({ countryNameOnlyMode = false, extStyles = {}, ...props }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const [search, setSearch] = useState('');
  // `noDefault` matters only while nothing is selected; the button then shows `labelText` or
  // "Select".
  const chosen = props.selected ?? (props.noDefault ? undefined : countriesByCode.get('IN'));
  const listed = searchCountries(props.customCountryCodes ?? countryCodes, search);

  const change = (opens: boolean) => {
    setIsOpen(opens);
    props.onDropdownChange?.(opens);
  };
  const choose = ({ code }: CountryInfo) => {
    change(false);
    // The owner gets the standard entry with this code, even if the row came from a custom list.
    const country = countriesByCode.get(code);
    if (country) props.onUpdateCountryCode(code, country, props.journeyKey, props.paxKey);
  };
  // Without the check of `isOpen`, Escape on a closed dropdown would report a closing that never
  // happened.
  const closeOnEscape = ({ key }: KeyboardEvent) => {
    if (key === 'Escape' && isOpen) change(false);
  };

  // The button has room for less than a row: the dial code alone, where the row adds the name.
  const labelOf = (country: CountryInfo) => ` ${countryNameOnlyMode ? country.name : country.dial_code}`;

  return (
    <View style={styles.dropdown} {...{ onKeyDown: closeOnEscape }}>
      <Touchable
        aria-haspopup="menu"
        aria-expanded={isOpen}
        onPress={() => change(!isOpen)}
        disabled={props.disabled}
        style={[styles.label, extStyles.labelContainer]}
      >
        <Text style={extStyles.labelFont}>{chosen ? labelOf(chosen) : (props.labelText ?? 'Select')}</Text>
        <View style={extStyles.arrowWrapper}>
          <HomeDropdownIcon
            width={extStyles.arrowWidth ?? '10'}
            height={extStyles.arrowHeight ?? '6'}
            fill={baseStyleGuide.dustyGrayApproxColor}
          />
        </View>
      </Touchable>
      {isOpen && (
        <View style={[styles.panel, extStyles.dropdownStyle]}>
          <View style={styles.search}>
            <TextInput
              autoFocus
              aria-label="Search"
              placeholder="Search"
              value={search}
              onChangeText={setSearch}
              style={styles.searchInput}
            />
            <View style={styles.searchIcon}>
              <ActionSearchIcon width={15} height={15} fill={baseStyleGuide.dustyGrayApproxColor} />
            </View>
          </View>
          <FlatList
            data={listed}
            keyExtractor={({ code }) => code}
            renderItem={({ item }) => (
              <Touchable role="menuitem" onPress={() => choose(item)} style={styles.country}>
                <Text>{countryNameOnlyMode ? item.name : `${item.dial_code} ${item.name}`}</Text>
              </Touchable>
            )}
            keyboardShouldPersistTaps="handled"
            role="menu"
            style={[styles.countries, extStyles.contentContainer]}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The panel is placed absolutely at the lower edge of the outer View, so opening it doesn't push
 * the page down. Its list fills what the search field leaves of the 218.
 */
const styles = StyleSheet.create({
  dropdown: { zIndex: 4 },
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
  panel: {
    position: 'absolute',
    top: '100%',
    left: 0,
    zIndex: 4,
    width: 230,
    height: 218,
    marginTop: 5,
    borderRadius: baseStyleGuide.defaultBorderRadius,
    backgroundColor: baseStyleGuide.white,
    boxShadow: `0 0 25px ${baseStyleGuide.baseDarkTextColorWithOpacity(0.1)}`,
  },
  search: { margin: 10 },
  searchInput: {
    ...baseStyleSheet.fullBorder,
    paddingVertical: 8,
    paddingLeft: 10,
    paddingRight: 30,
    borderRadius: baseStyleGuide.defaultBorderRadius,
  },
  searchIcon: { position: 'absolute', top: 10, right: 10, pointerEvents: 'none' },
  countries: { flex: 1, maxHeight: 300 },
  country: { paddingHorizontal: 10, paddingVertical: 8 },
});
