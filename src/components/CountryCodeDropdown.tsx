import { useState } from 'react';
import { FlatList, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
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
  selected?: CountryInfo;
  /** Starts without a country instead of with India. */
  noDefault?: boolean;
  onUpdateCountryCode(code: string, country: CountryInfo, journeyKey?: unknown, paxKey?: unknown): void;
  journeyKey?: unknown;
  paxKey?: unknown;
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

export function searchCountries(countries: readonly CountryInfo[], search: string) {
  const wanted = search.trim().toLowerCase();
  return countries.filter(({ name }) => name.toLowerCase().includes(wanted));
}

export function CountryCodeDropdown({ countryNameOnlyMode = false, extStyles = {}, ...props }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const [search, setSearch] = useState('');
  const chosen = props.selected ?? (props.noDefault ? undefined : defaultCountryInfo);

  const change = (opens: boolean) => {
    setIsOpen(opens);
    props.onDropdownChange?.(opens);
  };
  const choose = ({ code }: CountryInfo) => {
    change(false);
    const country = findCountry(code);
    if (country) props.onUpdateCountryCode(code, country, props.journeyKey, props.paxKey);
  };

  const labelOf = (country: CountryInfo) => ` ${countryNameOnlyMode ? country.name : country.dial_code}`;

  return (
    <Dropdown visible={isOpen} onOutsideClickHandler={() => change(false)}>
      <Touchable
        aria-label={chosen && `Country: ${chosen.name}, ${chosen.dial_code}`}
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
      <DropdownContent visible={isOpen} noTopArrow extStyles={{ container: [styles.panel, extStyles.dropdownStyle] }}>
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
          data={searchCountries(props.customCountryCodes ?? countryCodes, search)}
          keyExtractor={({ code }) => code}
          renderItem={({ item }) => (
            <Touchable role="menuitem" onPress={() => choose(item)} style={styles.country}>
              <Text>{countryNameOnlyMode ? item.name : `${item.dial_code} ${item.name}`}</Text>
            </Touchable>
          )}
          ListEmptyComponent={<Text style={styles.country}>No country found</Text>}
          keyboardShouldPersistTaps="handled"
          role="menu"
          style={[styles.countries, extStyles.contentContainer]}
        />
      </DropdownContent>
    </Dropdown>
  );
}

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
