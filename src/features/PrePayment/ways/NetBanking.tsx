/*
 * Lists the configured banks as picture choices, narrowed on the web by a search box, and
 * registers a press for the one that is picked. The two pieces of state are the search text and
 * the picked id; the visible list, the bank and the press are derived from them on each render.
 * The payment begins when start is given an order and passes the bank's id to payThroughBank.
 */
import { useState } from 'react';
import { Platform, ScrollView, StyleSheet } from 'react-native';
import { clientConfig } from '#/clientConfig';
import { Text } from '#/components/Text';
import { TextInput } from '#/components/TextInput';
import { baseStyleGuide } from '#/utils/styleGuide';
import { payThroughBank } from '../gateway/payThroughBank';
import { useWayOfPaying } from '../wayOfPaying';
import { PictureChoices } from './PictureChoices';

const banks = clientConfig.netbankingList.map(({ bankCode, label, img }) => ({
  id: bankCode,
  text: label,
  picture: img,
}));

/** The pages of the traveller's bank. */
export function NetBanking() {
  const [search, setSearch] = useState('');
  const [chosen, setChosen] = useState<string>();
  // Case is ignored and the text may stand anywhere in the label. An empty search matches each
  // label, so the whole list shows where there is no search box.
  const found = banks.filter(({ text }) => text.toLowerCase().includes(search.toLowerCase()));
  /** Nobody pays through a bank that a search has hidden. */
  const bank = found.find(({ id }) => id === chosen);

  // Without a visible bank there is no press. The picked id stays in state, so clearing the search
  // brings the bank back.
  useWayOfPaying(
    'net-banking',
    bank &&
      (() => ({ start: (order) => payThroughBank(order, { payment_method_type: 'NB', payment_method: bank.id }) })),
  );

  return (
    <>
      {Platform.OS === 'web' && (
        <TextInput
          value={search}
          onChangeText={setSearch}
          onSubmitEditing={() => undefined} // it only filters
          placeholder="Search ..."
          placeholderTextColor={baseStyleGuide.boulderApproxColor}
          aria-label="Search banks"
          id="search_bar"
          style={styles.search}
        />
      )}
      <ScrollView nestedScrollEnabled style={styles.banks}>
        <PictureChoices label="Banks" choices={found} chosen={chosen} onChoose={setChosen} testID="bank" />
        {found.length === 0 && <Text>No bank of this name takes payments here.</Text>}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  search: {
    height: 40,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: baseStyleGuide.lightGrey,
    borderRadius: baseStyleGuide.defaultBorderRadius,
  },
  banks: { maxHeight: 400 },
});
