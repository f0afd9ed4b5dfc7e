/*
 * Lists countries under their initials, with the current one on top. `rowsOf` turns the countries
 * into rows that already carry their heading, so the list draws each row without looking at its
 * neighbours. A press passes the country to `onChoose`; nothing is remembered here.
 */
import { FlatList, StyleSheet } from 'react-native';
import { canDrawFlags } from '#/platform/flags';
import type { CountryInfo } from '#/types/country';
import { baseStyleGuide } from '#/utils/styleGuide';
import { acrossWindow, Centred } from './Centred';
import { Text } from './Text';
import { Touchable } from './Touchable';

type Row = {
  readonly country: CountryInfo;
  /**
   * `FlatList` reads this field by itself when it gets no `keyExtractor`.
   */
  readonly key: string;
  /** Stands above the row. */
  readonly letter?: string;
};

type Props = {
  countries: readonly CountryInfo[];
  /** Also stands at the top of the list. */
  current: CountryInfo;
  onChoose: (country: CountryInfo) => void;
  /** As wide as its dialog, otherwise as the window. */
  isInDialog?: boolean;
};

/**
 * Gives `undefined` for a missing country, which `rowsOf` relies on for the row that has none
 * before it.
 */
const initialOf = (country?: CountryInfo) => country?.name.charAt(0);

/**
 * The current country may come again further down, so its top row has the fixed key "current"
 * instead of its code; two equal keys would confuse React.
 */
const rowsOf = (countries: readonly CountryInfo[], current: CountryInfo): Row[] => [
  { country: current, key: 'current' },
  ...countries.map((country, index) => {
    const initial = initialOf(country);
    // A letter stands only where the initial changes, so the countries have to come sorted by
    // name: Albania, Algeria, Belgium give A, nothing, B. At index 0 there is no previous country,
    // and the first letter is shown.
    return { country, key: country.code, letter: initial === initialOf(countries[index - 1]) ? undefined : initial };
  }),
];

export function CountryList({ countries, current, onChoose, isInDialog }: Props) {
  return (
    <FlatList
      data={rowsOf(countries, current)}
      initialNumToRender={20}
      contentInsetAdjustmentBehavior="automatic"
      renderItem={({ item: { country, letter } }) => (
        <Centred>
          {letter && <Text style={styles.letter}>{letter}</Text>}
          <Touchable
            onPress={() => onChoose(country)}
            unstable_pressDelay={100}
            testID={`country-${country.code}`}
            style={styles.row}
          >
            <Text style={styles.name}>
              {canDrawFlags ? `${country.flag} ${country.name} ` : `${country.name} `}
              <Text style={styles.dialCode}>({country.dial_code})</Text>
            </Text>
          </Touchable>
        </Centred>
      )}
      style={styles.list}
      contentContainerStyle={!isInDialog && acrossWindow}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: baseStyleGuide.white },
  letter: {
    height: 22,
    paddingHorizontal: baseStyleGuide.defaultPadding,
    lineHeight: 22,
    fontSize: baseStyleGuide.smallFontSize,
    backgroundColor: baseStyleGuide.galleryApproxColor,
  },
  row: { paddingHorizontal: baseStyleGuide.defaultPadding, paddingVertical: 12 },
  name: { fontSize: baseStyleGuide.pseudoMediumFontSize, color: baseStyleGuide.baseDarkTextColor },
  dialCode: { color: baseStyleGuide.boulderApproxColor },
});
