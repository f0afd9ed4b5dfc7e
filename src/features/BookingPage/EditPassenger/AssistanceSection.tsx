/*
 * Lets a passenger ask for special assistance: a checkbox for each option on offer and, once
 * ticked, the details of that option. Selections live in the booking state and not in the
 * component. AssistanceSection reads them with assistanceOf, the rules in model/rules compute a
 * changed list, and one dispatch stores it for the passenger. The choices of all passengers are
 * gathered as well, because they bear on which kinds remain available.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Checkbox } from '#/components/Checkbox';
import { ChoiceRow } from '#/components/ChoiceRow';
import { CInput } from '#/components/CInput';
import { LinkText } from '#/components/Link';
import { Section } from '#/components/Section';
import { Text } from '#/components/Text';
import type { SpecialAssistanceOption } from '#/types/config';
import { MetaInfoContext } from '#/utils/appContexts';
import { isHeldWithNames } from '#/utils/booking/fareHold';
import { settings } from '#/utils/settings';
import { baseStyleGuide } from '#/utils/styleGuide';
import { setSpecialAssistance } from '../model/actions';
import { describeAssistance, isKindLeft, isOffered, toggleAssistance } from '../model/rules/assistance';
import { assistanceOf } from '../model/rules/assistanceForm';
import { selectBooking } from '../model/selectors';
import { bookingPageTexts } from '../model/texts';
import type { SpecialAssistanceSelection } from '../model/types';
import { useCurrentBooking } from '../useCurrentBooking';
import { useTraveller } from './TravellerContext';

const texts = bookingPageTexts.editPassenger;

const MoreDetails = () => (
  <Text style={styles.small}>
    <LinkText to={`${settings.staticPagesUrl}/SpecialAssistance.aspx`} external style={styles.link}>
      Click here
    </LinkText>
    {' for more details.'}
  </Text>
);

/**
 * Details keeps no state: it shows the selection it is given and reports edits through describe.
 */
type DetailsProps = {
  option: SpecialAssistanceOption;
  selection: SpecialAssistanceSelection;
  /**
   * Takes just the fields that change; the section binds it to the option and leaves the rest to
   * describeAssistance.
   */
  describe: (change: Partial<SpecialAssistanceSelection>) => void;
  /** What all passengers ask for: some kinds are there for a few of them only. */
  chosen: readonly SpecialAssistanceSelection[];
};

/** The kind of help, the reason for it and remarks. Another kind starts them anew. */
function Details({ option, selection, describe, chosen }: DetailsProps) {
  // An option may come without kinds or reasons. Its empty list then hides that block, and the
  // remarks field still shows.
  const { subTypes = [], reasons = [], ssrCode } = option;
  const { availableSSRs } = useSelector(selectBooking);
  const isHeld = isHeldWithNames(useCurrentBooking());
  // On a booking held with names every kind is disabled. Otherwise a kind depends on the available
  // SSRs and on what all passengers have chosen so far.
  const kinds = subTypes.map((kind) => ({
    id: kind.ssrCode,
    text: kind.label,
    disabled: isHeld || !isKindLeft(availableSSRs, option, kind, chosen),
  }));
  // The three fields are set together, so nothing written for the former kind lingers. The first
  // reason is preselected, or undefined where the option has none, and the remarks are emptied.
  // Picking another reason further down also empties the remarks but leaves the kind alone.
  const chooseKind = (id: string) => {
    const subType = subTypes.find((kind) => kind.ssrCode === id);
    describe({ subType, reason: reasons[0]?.label, comment: '' });
  };
  return (
    <View style={styles.details}>
      {kinds.length > 0 && (
        <>
          <MoreDetails />
          <ChoiceRow
            label={option.label}
            choices={kinds}
            chosen={selection.subType?.ssrCode ?? ''}
            onChoose={chooseKind}
            isStacked={ssrCode === 'WCHR'}
            testID="assistance-kind"
          />
        </>
      )}
      {reasons.length > 0 && (
        <>
          <Text style={styles.small}>{texts.reason}</Text>
          <ChoiceRow
            label={texts.reason}
            choices={reasons.map(({ label }) => ({ id: label, text: label }))}
            chosen={selection.reason ?? ''}
            onChoose={(reason) => describe({ reason, comment: '' })}
          />
        </>
      )}
      <CInput
        isTextInput
        title={texts.remarks}
        content={selection.comment}
        onInputChange={(comment) => describe({ comment })}
        testID={`assistance-remarks-${ssrCode}`}
        marginStyles
      />
    </View>
  );
}

/** The help that the passenger needs, on all flights alike. It is saved when the travellers' page is left. */
export function AssistanceSection() {
  const dispatch = useDispatch();
  const { passengerKey } = useTraveller().passenger;
  const { passengers } = useCurrentBooking();
  const { specialAssistanceOptions: options = [] } = useContext(MetaInfoContext);
  const state = useSelector(selectBooking);
  const selections = assistanceOf(state, passengerKey, options);
  // The current passenger is included. With one choice for the first traveller and two for the
  // second, this list has three entries.
  const chosen = Object.keys(passengers).flatMap((key) => assistanceOf(state, key, options));
  const offered = options.filter((option) => isOffered(state.availableSSRs, option));
  // Replaces the passenger's whole list, so callers must pass the complete result of
  // toggleAssistance or describeAssistance and never a single entry.
  const change = (changed: readonly SpecialAssistanceSelection[]) =>
    dispatch(setSpecialAssistance({ passengerKey, selections: changed }));

  // Without any option on offer the section disappears, title included. The hooks above have all
  // run by then, as React requires.
  if (offered.length === 0) return null;
  return (
    <Section title={texts.assistance}>
      <View style={styles.options}>
        {offered.map((option) => {
          // Matched by label and not by ssrCode. The label is also the React key, so two offered
          // options must not share one.
          const selection = selections.find(({ label }) => label === option.label);
          // Details mounts with the tick and goes when the selection does; what was entered is
          // held in the selection, not here.
          return (
            <View key={option.label}>
              <Checkbox
                isRound
                label={option.label}
                isSelected={selection !== undefined}
                onSelect={() => change(toggleAssistance(selections, option))}
                testID={`assistance-${option.ssrCode}`}
              />
              {selection && (
                <Details
                  option={option}
                  selection={selection}
                  describe={(details) => change(describeAssistance(selections, option, details))}
                  chosen={chosen}
                />
              )}
            </View>
          );
        })}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  options: { gap: 16 },
  details: { marginTop: 12, marginLeft: 26, gap: 14 },
  small: { fontSize: baseStyleGuide.smallFontSize },
  link: { color: baseStyleGuide.sharonRoseApproxColor, textDecorationLine: 'underline' },
});
