/*
 * Draws a form with two tabs and, once its two visible entries pass their checks, hands a booking
 * lookup to the `retrieve` callback. The chosen tab decides `fields`, and that one list decides
 * which inputs are drawn, which are checked and which can be marked wrong. What is typed lives in
 * `entries` for both tabs together, so switching tabs loses nothing. The button and the keyboard's
 * submit key run the same `submit`.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocation } from 'react-router';
import { CButton } from '#/components/CButton';
import { CInput } from '#/components/CInput';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import type { BookingLookup } from '#/types/bookingLookup';
import { queryParams } from '#/utils/queryParams';
import { readName } from '#/utils/readEntry';
import { baseStyleGuide } from '#/utils/styleGuide';
import { validations } from '#/utils/validations';
import { guestUserTexts } from './texts';

const { guestLogin, validations: complaints } = guestUserTexts;

/**
 * Each tab has a PNR entry of its own, so a code typed under one tab does not show up under the
 * other.
 */
interface Entries {
  readonly emailPNR: string;
  readonly email: string;
  readonly namePNR: string;
  readonly lname: string;
}

type Field = keyof Entries;

/**
 * Each check answers true for an acceptable entry. The record is keyed by `Field`, so a new entry
 * does not compile until it has a check here.
 */
const checks: Readonly<Record<Field, (entry: string) => boolean>> = {
  emailPNR: validations.isLocatorValid,
  email: validations.isEmailValid,
  namePNR: validations.isLocatorValid,
  // The validator puts its complaint under `last`, hence the negation: no complaint means the name
  // passes. The entry goes through `readName` for the check only; the state keeps it as typed.
  lname: (entry) => !validations.validateNameObject({ last: readName(entry) }).last,
};

const pnrInput = {
  title: guestLogin.inputs.pnrLabel,
  errorMsg: complaints.pnr,
  isCode: true,
} as const;

/**
 * `errorMsg` here is the text held ready for a wrong entry. The form spreads these props first and
 * then sets `errorMsg` again, so the text shows only for a field listed in `wrongFields`.
 */
const inputs: Readonly<Record<Field, ComponentProps<typeof CInput>>> = {
  emailPNR: { ...pnrInput, testID: 'using-email-input-pnr' },
  email: {
    title: guestLogin.inputs.emailLabel,
    errorMsg: complaints.email,
    keyboardType: 'email-address',
    autoCorrect: true,
    testID: 'using-email-input-email',
  },
  namePNR: { ...pnrInput, testID: 'using-name-input-pnr' },
  lname: {
    title: guestLogin.inputs.lastNameLabel,
    errorMsg: complaints.lname,
    testID: 'using-name-input-last-name',
  },
};

type OptionProps = { label: string; isChosen: boolean; choose: () => void };

const Option = ({ label, isChosen, choose }: OptionProps) => (
  <Touchable role="tab" aria-selected={isChosen} onPress={choose} style={[styles.option, isChosen && styles.chosen]}>
    <Text style={isChosen ? styles.chosenLabel : styles.optionLabel}>{label}</Text>
  </Touchable>
);

/** Finds a booking by its PNR or ticket number and by the e-mail address or the last name on it. */
export function RetrieveForm({ retrieve }: { retrieve: (lookup: BookingLookup) => void }) {
  // A query such as `?pnr=ABC123&last=DOE` fills in the name tab, which is the one open at first.
  // The values only seed the state, so a later change of the query does not alter the entries.
  const { pnr = '', last = '' } = queryParams(useLocation().search);
  const [usingEmail, setUsingEmail] = useState(false);
  const [entries, setEntries] = useState<Entries>({ emailPNR: '', email: '', namePNR: pnr, lname: last });
  /** As the last press of the button found them. */
  const [wrongFields, setWrongFields] = useState<readonly Field[]>([]);
  const fields: readonly Field[] = usingEmail ? ['emailPNR', 'email'] : ['namePNR', 'lname'];

  const submit = () => {
    const wrong = fields.filter((field) => !checks[field](entries[field]));
    // Replaces the marks of the visible tab and keeps those of the hidden one. With `emailPNR`
    // marked earlier and a bad last name now, the result is `emailPNR` and `lname`. This runs
    // before the early return so that a passing submit also clears old marks.
    setWrongFields([...wrongFields.filter((field) => !fields.includes(field)), ...wrong]);
    if (wrong.length > 0) return;
    const { emailPNR, email, namePNR, lname } = entries;
    // The lookup carries either an e-mail or a last name, depending on the open tab. The last name
    // loses its outer spaces here; the other entries go out as typed.
    retrieve(usingEmail ? { pnr: emailPNR, email } : { pnr: namePNR, lastName: lname.trim() });
  };

  return (
    <View style={styles.form}>
      <Text role="heading" aria-level={2} style={styles.title}>
        View / Add Itinerary
      </Text>
      <Text style={styles.description}>{guestLogin.description}</Text>
      <View role="tablist" style={styles.options}>
        <Option label={guestLogin.options.emailLabel} isChosen={usingEmail} choose={() => setUsingEmail(true)} />
        <Option label={guestLogin.options.nameLabel} isChosen={!usingEmail} choose={() => setUsingEmail(false)} />
      </View>
      {fields.map((field) => (
        <CInput
          key={field}
          {...inputs[field]}
          isTextInput
          content={entries[field]}
          onInputChange={(entry) => setEntries({ ...entries, [field]: entry })}
          onSubmitEditing={submit}
          errorMsg={wrongFields.includes(field) ? inputs[field].errorMsg : undefined}
        />
      ))}
      <CButton
        actionText={guestLogin.actionBtn}
        onPress={submit}
        testID={usingEmail ? 'using-email-action-btn' : 'using-name-action-btn'}
        customStyles={styles.button}
      />
    </View>
  );
}

const { baseDarkTextColorWithOpacity, secondaryColor, semiBoldFontWeight, white } = baseStyleGuide;

/**
 * The tints append two hex digits of opacity to `secondaryColor`, so it has to be a six-digit hex
 * colour: `40` is 64 of 255, about 25%, and `0d` is 13 of 255, about 5%.
 */
const styles = StyleSheet.create({
  form: { padding: baseStyleGuide.defaultPadding, backgroundColor: white },
  title: { color: secondaryColor, fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: semiBoldFontWeight },
  description: { marginTop: 4, fontSize: baseStyleGuide.smallFontSize, color: baseDarkTextColorWithOpacity(0.6) },
  options: { flexDirection: 'row', gap: 10, marginTop: 20 },
  option: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: baseDarkTextColorWithOpacity(0.1),
    backgroundColor: white,
  },
  chosen: { borderColor: `${secondaryColor}40`, backgroundColor: `${secondaryColor}0d` },
  optionLabel: { color: baseDarkTextColorWithOpacity(0.5) },
  chosenLabel: { color: secondaryColor },
  button: { marginTop: 30 },
});
