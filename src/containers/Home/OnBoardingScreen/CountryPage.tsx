/*
 * Lets the user pick a country on a page of its own. A choice goes to onChoose first, and then the
 * page leaves by going one step back. The header's back button takes the same step without calling
 * onChoose, so the current country stays.
 */
import { StyleSheet, View } from 'react-native';
import { CountryList } from '#/components/CountryList';
import { Header } from '#/components/Header';
import { navigation } from '#/platform/navigation';
import type { CountryInfo } from '#/types/country';
import { countryCodes } from '#/utils/countryCodes';
import { safeArea } from '#/utils/safeArea';

type Props = { current: CountryInfo; onChoose: (country: CountryInfo) => void };

export default function CountryPage({ current, onChoose }: Props) {
  const choose = (country: CountryInfo) => {
    onChoose(country);
    navigation.goBack();
  };
  return (
    <View style={styles.page}>
      {safeArea.renderSafeAreaView()}
      <Header
        headerText="Select Country"
        isBackButton
        backButton={{ cb: navigation.goBack, testID: 'select-country' }}
      />
      <CountryList countries={countryCodes} current={current} onChoose={choose} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
