/*
 * Shows the passengers of a booking in a sheet where one at a time unfolds to reveal a number
 * field. What is typed goes up through setTyped and comes back as typed, while this component
 * keeps only which passenger is open, which number is wrong and whether a country is being chosen.
 * Claiming checks the numbers first: a wrong one unfolds its passenger, otherwise the request is
 * posted. The country list takes the place of the passengers within the same sheet.
 */
import { Suspense, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { CInput } from '#/components/CInput';
import { CountryCode } from '#/components/CountryCode';
import { FoldArrow } from '#/components/FoldArrow';
import { lazyPart } from '#/components/lazyScreen';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { MaleIcon } from '#/icons';
import { BottomSheet } from '#/shared/BottomSheet';
import { SheetTitleBar } from '#/shared/SheetTitleBar';
import type { ClaimPnrPassenger } from '#/types/club';
import { readCode, readNumber } from '#/utils/readEntry';
import { baseStyleGuide } from '#/utils/styleGuide';
import {
  type Claimant,
  claimantKey,
  claimantsOf,
  claimRequest,
  findWrongNumber,
  hasOwnNumber,
  mayEdit,
  numberOf,
  type TypedNumber,
  type TypedNumbers,
} from './claim';

/**
 * Loaded through a dynamic import, apart from this module. The Suspense around it has no fallback,
 * so the sheet is empty until it arrives.
 */
const Countries = lazyPart(() => import('./Countries'));

type Props = {
  /** Of one booking; not empty. */
  claimPnrPassengerList: readonly Claimant[];
  /**
   * Holds only what was changed here. Where an entry is missing, numberOf falls back to the number
   * of the booking, or to an empty one, with the default country.
   */
  typed: TypedNumbers;
  setTyped: (typed: TypedNumbers) => void;
  onCloseClick: () => void;
  postClaimPnrRequest: (request: { readonly passengerList: readonly ClaimPnrPassenger[] }) => void;
};

type SectionProps = {
  claimant: Claimant;
  entry: TypedNumber;
  isWrong: boolean;
  onNumberChange: (number: string) => void;
  openCountries: () => void;
};

/**
 * The status of an earlier attempt comes before anything that is typed now.
 */
function statusOf(claimant: Claimant, { country, number }: TypedNumber) {
  if (claimant.status) return claimant.status;
  if (!number) return 'Not a TarlaClub Member';
  // A number from the booking is shown as it is, a typed one behind its dial code: '+1' and
  // '5550100' give '+15550100'. The request sends the same digits without the plus.
  return `TarlaClub Member ID (${hasOwnNumber(claimant) ? '' : country.dial_code}${number})`;
}

/**
 * A number from the booking has no country button, is read as a code, and stays locked unless an
 * earlier attempt failed with a correctable result. Other numbers are read by the rules of the
 * chosen country.
 */
const NumberSection = ({ claimant, entry, isWrong, onNumberChange, openCountries }: SectionProps) => (
  <View style={styles.section}>
    <Text style={styles.hint}>You can use your phone number to get TC points for bookings made on other platforms</Text>
    <View style={styles.number}>
      {!hasOwnNumber(claimant) && (
        <CountryCode country={entry.country} onPress={openCountries} testID="claim-country" />
      )}
      <CInput
        isTextInput
        title="TarlaClub Member ID - Mobile"
        content={entry.number}
        onInputChange={onNumberChange}
        keyboardType="phone-pad"
        read={(number) => (hasOwnNumber(claimant) ? readCode(number) : readNumber(number, entry.country))}
        editable={mayEdit(claimant)}
        errorMsg={isWrong ? 'Invalid frequent flyer no' : undefined}
        customStyles={styles.input}
        testID="claim-number"
      />
    </View>
  </View>
);

/** Asks for whom the points of a booking are claimed. */
export function ClaimPnrPassengerList({ claimPnrPassengerList, typed, setTyped, ...props }: Props) {
  const { onCloseClick, postClaimPnrRequest } = props;
  // Keeps the first entry for each name, so it is the PassengerID of that entry which keys the
  // typed number and goes into the request.
  const claimants = claimantsOf(claimPnrPassengerList);
  const [openId, setOpenId] = useState<string>();
  const [wrongId, setWrongId] = useState<string>();
  const [isChoosingCountry, setIsChoosingCountry] = useState(false);

  const entryOf = (claimant: Claimant) => numberOf(claimant, typed);
  // Undefined while everybody is folded; the country list needs it to know whose number it
  // changes.
  const open = claimants.find(({ PassengerID }) => PassengerID === openId);

  const enter = (claimant: Claimant, change: Partial<TypedNumber>) => {
    // Completes the change from the entry that shows: typing '5' first stores the default country
    // with it. It builds on the typed of this render, so a second call in the same handler would
    // undo the first.
    setTyped({ ...typed, [claimantKey(claimant)]: { ...entryOf(claimant), ...change } });
    // The message was about the number before this change.
    setWrongId(undefined);
  };

  const toggle = (id: string) => {
    setOpenId(id === openId ? undefined : id);
    setWrongId(undefined);
  };

  const claim = () => {
    // Finds the first passenger if nobody has a number, otherwise the first whose typed number
    // does not fit its country. Empty numbers are passed over: with one empty, one valid and one
    // invalid number, the third is found.
    const wrong = findWrongNumber(claimants, typed)?.PassengerID;
    setWrongId(wrong);
    // Nothing is sent while a number is wrong; unfolding its passenger brings the message into
    // view.
    if (wrong) setOpenId(wrong);
    else postClaimPnrRequest(claimRequest(claimants, typed));
  };

  const closeCountries = () => setIsChoosingCountry(false);
  const title = claimants[0]?.PNR ?? '';

  // While a country is being chosen, closing the sheet leads back to the passengers instead of
  // ending the claim.
  return (
    <BottomSheet isOpen title={title} onClose={isChoosingCountry ? closeCountries : onCloseClick}>
      {isChoosingCountry && open ? (
        <Suspense>
          <Countries
            current={entryOf(open).country}
            onChoose={(country) => {
              // Country and number change in one call, and the digits are read anew by the rules
              // of the new country.
              enter(open, { country, number: readNumber(entryOf(open).number, country) });
              closeCountries();
            }}
            close={closeCountries}
          />
        </Suspense>
      ) : (
        <>
          <SheetTitleBar title={title} close={onCloseClick} />
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.list}>
            <Text style={styles.hint}>
              TarlaClub Points can only be claimed for the passengers having a TarlaClub Member ID in this booking
            </Text>
            {claimants.map((claimant) => {
              const { PassengerID, FirstName, LastName } = claimant;
              const isOpen = PassengerID === openId;
              const entry = entryOf(claimant);
              return (
                <View key={PassengerID} style={styles.claimant}>
                  <Touchable
                    onPress={() => toggle(PassengerID)}
                    aria-expanded={isOpen}
                    testID={`claim-${FirstName}`}
                    style={styles.row}
                  >
                    <MaleIcon width={25} height={25} />
                    <View style={styles.words}>
                      <Text style={styles.name}>{`${FirstName} ${LastName}`}</Text>
                      <Text style={[styles.status, hasOwnNumber(claimant) && styles.known]}>
                        {statusOf(claimant, entry)}
                      </Text>
                    </View>
                    <FoldArrow isOpen={isOpen} />
                  </Touchable>
                  {isOpen && (
                    <NumberSection
                      claimant={claimant}
                      entry={entry}
                      isWrong={PassengerID === wrongId}
                      onNumberChange={(number) => enter(claimant, { number })}
                      openCountries={() => setIsChoosingCountry(true)}
                    />
                  )}
                </View>
              );
            })}
          </ScrollView>
          <View style={styles.foot}>
            <CButton actionText="Claim Points" onPress={claim} testID="claim-points" />
          </View>
        </>
      )}
    </BottomSheet>
  );
}

const { baseDarkTextColorWithOpacity: faded, defaultPadding, semiBoldFontWeight } = baseStyleGuide;

const styles = StyleSheet.create({
  list: { padding: defaultPadding },
  hint: { fontSize: 12, lineHeight: 18, color: faded(0.6) },
  claimant: { borderBottomWidth: 1, borderBottomColor: baseStyleGuide.borderColor },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 14 },
  words: { flex: 1, gap: 2 },
  name: { fontSize: 14, fontWeight: semiBoldFontWeight },
  status: { fontSize: 12, color: faded(0.5) },
  known: { color: baseStyleGuide.primaryGreen },
  section: { paddingBottom: defaultPadding },
  number: { flexDirection: 'row', gap: 20 },
  input: { flex: 1 },
  foot: { padding: defaultPadding },
});
