import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { Centred } from '#/components/Centred';
import { CountryCodeDropdown } from '#/components/CountryCodeDropdown';
import { Text } from '#/components/Text';
import { TextInputWithLabel } from '#/components/TextInputWithLabel';
import { Touchable } from '#/components/Touchable';
import { Wheel } from '#/shared/NewScreen/Wheel';
import { readName, readNumber } from '#/utils/readEntry';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { baseStyleGuide } from '#/utils/styleGuide';
import { GameTitle } from './GameTitle';
import { invalidFields, type PlayerField, type PlayerForm } from './playerForm';
import { TermsModal } from './TermsModal';

const fields: readonly { readonly name: PlayerField; readonly title: string; readonly error: string }[] = [
  { name: 'firstName', title: 'First Name', error: 'Please enter valid first name' },
  { name: 'lastName', title: 'Last Name', error: 'Please enter valid last name' },
  { name: 'mobileNumber', title: 'Mobile Number', error: 'Please enter valid mobile number' },
  { name: 'emailAddress', title: 'Email Address', error: 'Please enter valid email address' },
];

type Props = {
  /** What it begins with. */
  typed: PlayerForm;
  getCurrentGameUser: (form: PlayerForm) => void;
};

/** Registers the player. What is wrong is told on each press of the button, and stays until the next. */
export function GameUserDetails({ typed, getCurrentGameUser }: Props) {
  const { isDesktop } = useContext(ScreenDimsContext);
  const [form, setForm] = useState(typed);
  const [errors, setErrors] = useState<readonly PlayerField[]>([]);
  const [isTermsModalOpen, setTermsModalVisible] = useState(false);

  const submit = () => {
    const invalid = invalidFields(form);
    setErrors(invalid);
    if (invalid.length === 0) getCurrentGameUser(form);
  };

  const inputOf = (name: PlayerField, title: string) => {
    const input = {
      value: form[name],
      onSubmitEditing: submit,
      onInputChange: (_: unknown, text: string) => setForm({ ...form, [name]: text }),
    };
    if (name === 'emailAddress') return { ...input, placeholder: title, keyboardType: 'email-address' as const };
    if (name !== 'mobileNumber') return { ...input, placeholder: title, read: readName };
    return {
      ...input,
      read: (typed: string) => readNumber(typed, form.country),
      keyboardType: 'phone-pad' as const,
      prefixComponent: (
        <CountryCodeDropdown
          selected={form.country}
          onUpdateCountryCode={(_, country) =>
            setForm({ ...form, country, mobileNumber: readNumber(form.mobileNumber, country) })
          }
          extStyles={countryStyles}
        />
      ),
    };
  };

  return (
    <View style={styles.page}>
      <div className="game-banner">
        <Wheel width="100%" height="100%" aspectRatio="xMidYMid meet" />
      </div>
      <Centred style={styles.content}>
        <View style={styles.card}>
          <GameTitle text="Register to play and win" />
          <View style={styles.fields}>
            {fields.map(({ name, title, error }) => (
              <TextInputWithLabel
                key={name}
                label={`${title}*`}
                inputProps={inputOf(name, title)}
                errorMsg={errors.includes(name) ? error : undefined}
                testID={name === 'mobileNumber' ? 'contact-number-input-box' : undefined}
                extStyles={isDesktop ? desktopField : phoneField}
              />
            ))}
          </View>
          <View style={[styles.actions, isDesktop && styles.actionsInRow]}>
            <CButton actionText="Start Game" onPress={submit} testID="signup-submit-btn" customStyles={styles.button} />
            <Touchable onPress={() => setTermsModalVisible(true)} hitSlop={8}>
              <Text style={styles.terms}>Contest terms & conditions</Text>
            </Touchable>
          </View>
          {isTermsModalOpen && <TermsModal onClose={() => setTermsModalVisible(false)} />}
        </View>
      </Centred>
    </View>
  );
}

const phoneField = StyleSheet.create({ container: { width: '100%' } });
const desktopField = StyleSheet.create({ container: { width: '48%' } });

const countryStyles = StyleSheet.create({
  labelContainer: { width: 64, height: 42, paddingHorizontal: 0, borderWidth: 0, marginRight: 10 },
});

const styles = StyleSheet.create({
  page: { flexGrow: 1, backgroundColor: baseStyleGuide.bridalHeathApproxColor },
  content: { marginTop: -28, padding: baseStyleGuide.defaultPadding },
  card: {
    gap: 24,
    padding: baseStyleGuide.containerPadding,
    borderRadius: baseStyleGuide.borderRadiusLarge,
    backgroundColor: baseStyleGuide.white,
    boxShadow: '0 8px 30px rgba(129, 0, 5, 0.15)',
  },
  fields: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 20 },
  actions: { gap: 20, alignItems: 'center' },
  actionsInRow: { flexDirection: 'row' },
  button: { minWidth: 220 },
  terms: { textDecorationLine: 'underline' },
});
