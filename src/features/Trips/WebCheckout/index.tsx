import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CButton } from '#/components/CButton';
import { Checkbox } from '#/components/Checkbox';
import { PageContent } from '#/components/PageContent';
import { Text } from '#/components/Text';
import { addError } from '#/features/App/model/actions';
import { navigation } from '#/platform/navigation';
import { Loader } from '#/shared/Loader';
import { Page } from '#/shared/Page';
import type { Journey } from '#/types/booking';
import { marketOf } from '#/utils/booking/segments';
import { notice } from '#/utils/errorItem';
import { stringFormatting } from '#/utils/stringFormatting';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useLasting } from '#/utils/useLasting';
import { checkoutForBooking } from '../model/actions';
import { selectTrips } from '../model/selectors';
import { useOpenBooking } from '../useOpenBooking';
import { checkoutSegments, isSamePass, type Pass, passesOf } from './checkedIn';

const nobodyChosen = notice(
  'select_aleast_one_pax_webcheckout',
  'Please select atleast one passenger for selected Journey',
  { duration: 7000 },
);

type CardProps = {
  journey: Journey;
  passes: readonly Pass[];
  isTicked: boolean;
  onToggle: () => void;
  isChosen: (pass: Pass) => boolean;
  choose: (pass: Pass) => void;
};

/** A journey; ticked, it shows its passengers. */
function JourneyCard({ journey, passes, isTicked, onToggle, isChosen, choose }: CardProps) {
  const { passengers } = useOpenBooking().booking;
  const titleOf = ({ passengerKey, segmentKey }: Pass) => {
    const { first = '', last = '' } = passengers[passengerKey]?.name ?? {};
    const name = stringFormatting.camelize(`${first} ${last}`);
    const segment = journey.segments.length > 1 && journey.segments.find((flight) => flight.segmentKey === segmentKey);
    return segment ? `${name}, ${marketOf(segment, ' - ')}` : name;
  };
  return (
    <View style={styles.card}>
      <Checkbox
        isRound
        label={marketOf(journey, ' - ')}
        isSelected={isTicked}
        onSelect={onToggle}
        testID={`checkout-${journey.journeyKey}`}
      />
      {isTicked && (
        <View style={styles.passengers}>
          {passes.map((pass) => (
            <Checkbox
              isRound
              key={pass.segmentKey + pass.passengerKey}
              label={titleOf(pass)}
              isSelected={isChosen(pass)}
              onSelect={() => choose(pass)}
              testID={`checkout-${pass.segmentKey}-${pass.passengerKey}`}
            />
          ))}
        </View>
      )}
    </View>
  );
}

/** Gives a check-in back, for travellers who can't fly after all. */
export default function WebCheckout() {
  const dispatch = useDispatch();
  const { booking, addressOf } = useOpenBooking();
  const isSending = useSelector(selectTrips).loading.checkout;
  const [journeyKeys, setJourneyKeys] = useState<readonly string[]>([]);
  const [ticked, setTicked] = useState<readonly Pass[]>([]);
  const [isAsked, setIsAsked] = useState(false);

  const passes = passesOf(booking);
  const journeys = booking.journeys.filter(({ journeyKey }) => passes.some((pass) => pass.journeyKey === journeyKey));
  const isTicked = (pass: Pass) => ticked.some((other) => isSamePass(pass, other));
  const chosen = passes.filter((pass) => journeyKeys.includes(pass.journeyKey) && isTicked(pass));

  const toggleJourney = (key: string) =>
    setJourneyKeys(journeyKeys.includes(key) ? journeyKeys.filter((other) => other !== key) : [...journeyKeys, key]);
  const togglePass = (pass: Pass) =>
    setTicked(isTicked(pass) ? ticked.filter((other) => !isSamePass(pass, other)) : [...ticked, pass]);

  const submit = () => {
    const isComplete = journeys
      .filter(({ journeyKey }) => journeyKeys.includes(journeyKey))
      .every(({ journeyKey }) => chosen.some((pass) => pass.journeyKey === journeyKey));
    if (chosen.length > 0 && isComplete) setIsAsked(true);
    else dispatch(addError(nobodyChosen));
  };
  // Passengers who are still checked in can be chosen again.
  useEffect(() => {
    if (!isSending) setIsAsked(false);
  }, [isSending]);

  const goBack = () => navigation.backTo(addressOf());
  const choice =
    journeys.length > 0
      ? 'Please Select the Journey and passengers you want to checkout.'
      : 'Nobody is checked in for this trip.';
  const question = isAsked ? 'Are you sure do you want to checkout the selected journeys' : choice;
  return (
    <Page title="WEB CHECK-OUT" goBack={goBack} style={styles.page}>
      <PageContent contentContainerStyle={styles.content}>
        <Text>{question}</Text>
        {isAsked ? (
          <>
            <CButton
              buttonType="outline"
              actionText="Yes, I agree to Check-out"
              onPress={() => dispatch(checkoutForBooking(checkoutSegments(chosen)))}
            />
            <CButton buttonType="outline" actionText="NO, CONTINUE WITHOUT CHECK-OUT" onPress={goBack} />
          </>
        ) : (
          <>
            {journeys.map((journey) => (
              <JourneyCard
                key={journey.journeyKey}
                journey={journey}
                passes={passes.filter(({ journeyKey }) => journeyKey === journey.journeyKey)}
                isTicked={journeyKeys.includes(journey.journeyKey)}
                onToggle={() => toggleJourney(journey.journeyKey)}
                isChosen={isTicked}
                choose={togglePass}
              />
            ))}
            {journeys.length > 0 && <CButton actionText="Submit" onPress={submit} />}
          </>
        )}
      </PageContent>
      <Loader visible={useLasting(isSending)} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  content: { gap: 16, padding: baseStyleGuide.defaultPadding },
  card: { gap: 16, padding: baseStyleGuide.defaultPadding, backgroundColor: baseStyleGuide.white },
  passengers: { gap: 16, paddingLeft: 28 },
});
