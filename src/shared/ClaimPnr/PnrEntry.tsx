/*
 * Takes the code of a booking, with a note on which flights can be claimed. The caller holds the
 * text: typing goes out through enter and returns as pnr. The field and the button both lead to
 * lookUp, and only for a valid entry.
 */
import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { CInput } from '#/components/CInput';
import { Text } from '#/components/Text';
import { InfoLineIcon } from '#/icons';
import { settings } from '#/utils/settings';
import { baseStyleGuide } from '#/utils/styleGuide';
import { validations } from '#/utils/validations';

const { isPNRValid, isTicketNumberValid } = validations;

/**
 * The host alone, without protocol or path, for use in the sentence below. The setting has to be
 * an absolute URL, since new URL throws otherwise, and here that would happen while the module
 * loads.
 */
const website = new URL(settings.staticPagesUrl).host;
const info = `You can request points for flights flown on Velora in the last 180 days. In case you forgot to log-in while booking on ${website} or booked through an agent or flew before joining TarlaClub, you can claim your missing points here.`;

type Props = {
  pnr: string;
  enter: (pnr: string) => void;
  /**
   * Gets no argument: the caller looks up the pnr it already holds.
   */
  lookUp: () => void;
  /** A ticket number works, too. */
  takesTickets?: boolean;
  autoFocus?: boolean;
};

/** Asks for the booking whose points a member claims. */
export function PnrEntry({ pnr, enter, lookUp, takesTickets = false, autoFocus }: Props) {
  // Worked out anew on each render. A ticket number counts only with takesTickets; without it, the
  // same entry leaves the button disabled and submitting from the keyboard does nothing.
  const isValid = isPNRValid(pnr) || (takesTickets && isTicketNumberValid(pnr));
  return (
    <View>
      <View style={styles.row}>
        <CInput
          isTextInput
          title={takesTickets ? 'Enter PNR / Ticket Number' : 'Enter PNR'}
          content={pnr}
          onInputChange={enter}
          onSubmitEditing={() => isValid && lookUp()}
          isCode
          autoFocus={autoFocus}
          autoComplete="off"
          customStyles={styles.input}
          testID="claim-pnr"
        />
        <CButton
          actionText="  Claim  "
          buttonType={isValid ? 'default' : 'disabled'}
          onPress={lookUp}
          testID="claim-pnr-submit"
        />
      </View>
      <View style={styles.info}>
        <InfoLineIcon width={14} height={14} />
        <Text style={styles.infoText}>{info}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 16 },
  input: { flex: 1, marginTop: 24 },
  info: { flexDirection: 'row', gap: 8, marginTop: 16 },
  infoText: { flex: 1, fontSize: 12, lineHeight: 18, color: baseStyleGuide.baseDarkTextColorWithOpacity(0.6) },
});
