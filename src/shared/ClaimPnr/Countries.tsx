/*
 * Shows the country codes under a title bar, inside the sheet of the claim, and leaves both the
 * choice and the closing to its caller.
 */
import { StyleSheet, View } from 'react-native';
import { CountryList } from '#/components/CountryList';
import { SheetTitleBar } from '#/shared/SheetTitleBar';
import type { CountryInfo } from '#/types/country';
import { countryCodes } from '#/utils/countryCodes';

type Props = { current: CountryInfo; onChoose: (country: CountryInfo) => void; close: () => void };

export default function Countries({ current, onChoose, close }: Props) {
  return (
    <View style={styles.list}>
      <SheetTitleBar title="Select Country" close={close} />
      <CountryList isInDialog countries={countryCodes} current={current} onChoose={onChoose} />
    </View>
  );
}

/**
 * Shrinks below 600 where the sheet, limited to 90% of the height, has less room.
 */
const styles = StyleSheet.create({ list: { height: 600, flexShrink: 1 } });
