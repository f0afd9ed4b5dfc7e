import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Link } from '#/components/Link';
import { PageContent } from '#/components/PageContent';
import { Section } from '#/components/Section';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { Infant, RightChevron } from '#/icons';
import { navigation } from '#/platform/navigation';
import { Page } from '#/shared/Page';
import { baseStyleGuide } from '#/utils/styleGuide';
import { selectHasUnsavedInfants } from '../model/rules/infantForms';
import { getPassengerTypeTitle, isPassengerFilled } from '../model/rules/travellers';
import { backToTravellers, travellerPage } from '../model/steps';
import { bookingPageTexts } from '../model/texts';
import { PassengerSection } from '../PassengerSection';
import { UnsavedNote } from '../UnsavedNote';
import { useCurrentBooking } from '../useCurrentBooking';

const { infantTitle, infantDescription, travellerList } = bookingPageTexts.addPassenger;

/** Leads to the infants once every passenger has a name. */
function InfantsEntry({ disabled }: { disabled: boolean }) {
  const isUnsaved = useSelector(selectHasUnsavedInfants);
  return (
    <Touchable
      role="link"
      onPress={() => navigation.replace('/booking/infants')}
      disabled={disabled}
      testID="infant-details"
      style={[styles.infants, disabled && styles.disabled]}
    >
      <Infant width={20} height={18} fill={baseStyleGuide.secondaryColor} />
      <View style={styles.infantTexts}>
        <Text style={styles.infantTitle}>{infantTitle}</Text>
        <Text style={styles.infantDescription}>{infantDescription}</Text>
        {isUnsaved && <UnsavedNote />}
      </View>
      <RightChevron width={7} height={12} fill={baseStyleGuide.boulderApproxColor} />
    </Touchable>
  );
}

/** Everybody on the booking, with or without a name. */
export default function AddPassenger() {
  const { passengers, breakdown } = useCurrentBooking();
  const all = Object.values(passengers);
  return (
    <Page
      title={bookingPageTexts.headerTitle.addTraveller}
      goBack={backToTravellers}
      action={{ text: bookingPageTexts.editPassenger.done, cb: backToTravellers }}
      style={styles.page}
    >
      <PageContent contentContainerStyle={styles.content}>
        <Section title={travellerList}>
          <View style={styles.rows}>
            {all.map((passenger) => (
              <Link key={passenger.passengerKey} to={travellerPage(passenger.passengerKey)} replace>
                <PassengerSection
                  passenger={passenger}
                  placeholderText={getPassengerTypeTitle(passengers, passenger.passengerKey) ?? ''}
                  isEdit
                />
              </Link>
            ))}
          </View>
        </Section>
        {breakdown.passengerTotals.infant && <InfantsEntry disabled={!all.every(isPassengerFilled)} />}
      </PageContent>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  content: { gap: 16, paddingBottom: 24 },
  rows: { gap: 12 },
  infants: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: baseStyleGuide.defaultPadding,
    padding: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: baseStyleGuide.lightGrey,
    backgroundColor: baseStyleGuide.white,
  },
  disabled: { opacity: 0.7 },
  infantTexts: { flex: 1, gap: 2 },
  infantTitle: { fontSize: 14, fontWeight: baseStyleGuide.boldFontWeight },
  infantDescription: {
    fontSize: baseStyleGuide.smallFontSize,
    color: baseStyleGuide.baseDarkTextColorWithOpacity(0.6),
  },
});
