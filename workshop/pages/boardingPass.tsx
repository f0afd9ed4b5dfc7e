/*
 * Sets out four samples from the check-in: a baggage label, an offer banner, the results of
 * mailing passes and a contact form. The sample booking and the tables of fixed data are prepared
 * once, when the module loads. BoardingPass remembers which window is open and draws it after the
 * samples, inside the same context as the banner. Contacts keeps its own copy of the entries and
 * sends notices to the store, so it has to run under the store handed to withApp.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { CButton } from '#/components/CButton';
import { addError } from '#/features/App/model/actions';
import { configureStore } from '#/features/App/store';
import type { Passenger } from '#/types/booking';
import type { ByKey } from '#/types/byKey';
import { MetaInfoContext } from '#/utils/appContexts';
import { settings } from '#/utils/settings';
import { metaInfo } from '../../backend/data/metaInfo';
import { AdvertisementBanner } from '../checkin/AdvertisementBanner';
import { BagLabelBanner, BagLabelWindow } from '../checkin/BagLabel';
import { FlatPassengerCard } from '../checkin/FlatPassengerCard';
import { checkIfContactDetailsAreCorrect, duplicateNotice, type FlatEntry, flatEntry } from '../checkin/flatForm';
import { MailOutcome } from '../checkin/MailOutcome';
import { booking } from '../family';
import { Sample, Samples } from '../Sample';
import { withApp } from '../withApp';

const advertisementBanner = {
  bannerImage: `${settings.imageHostUrl}/goa.webp`,
  redirect: true,
  redirectionUrl: settings.staticPagesUrl,
};
/**
 * The offer travels in the context value because AdvertisementBanner is given no props. Both
 * levels are spread, so the other settings of the page survive and the shared metaInfo is left as
 * it was.
 */
const metaInfoWithOffer = {
  ...metaInfo,
  boardingPassPage: { ...metaInfo.boardingPassPage, advertisementBanner },
};

/**
 * Each key is a button label and also the value kept in state, so a new case here gets its button
 * without further code. The last case is empty, which leaves MailOutcome with nothing but its
 * close callback.
 */
const mails = {
  'Sent to the contact': { outcome: 'sent', emailAddress: 'priya@example.com' },
  Sent: { outcome: 'sent' },
  'Not sent': { outcome: 'failed' },
  'Not known yet': {},
} as const;

const [journey] = booking.journeys;
const passengers = Object.values(booking.passengers);
/**
 * Starting entries by passenger key. A booking without journeys falls back to an empty journey key
 * instead of throwing.
 */
const known = Object.fromEntries(
  passengers.map((passenger) => [passenger.passengerKey, flatEntry(booking, journey?.journeyKey ?? '', passenger)]),
);

/** The contacts of a check-in as they were asked for before. */
function Contacts() {
  const dispatch = useDispatch();
  const [entries, setEntries] = useState<ByKey<FlatEntry>>(known);
  const [isChecked, setIsChecked] = useState(false);
  // Checks the entries of the current render, so the messages follow the typing once they are
  // shown.
  const messagesOf = ({ passengerKey }: Passenger) => checkIfContactDetailsAreCorrect(booking, entries, passengerKey);

  // Turns the messages on and sends at most one notice per passenger. The loop calls messagesOf
  // itself, because the new isChecked only counts from the next render.
  const check = () => {
    setIsChecked(true);
    for (const passenger of passengers) {
      const notice = duplicateNotice(passenger, messagesOf(passenger));
      if (notice) dispatch(addError(notice));
    }
  };

  return (
    <>
      {passengers.map((passenger, index) => {
        const { passengerKey } = passenger;
        // A passenger without an entry gets no card. A change is merged into this entry, so the
        // fields it doesn't mention keep their values.
        const entry = entries[passengerKey];
        const isPrimary = passengerKey === booking.primaryPassengerKey;
        return (
          entry && (
            <FlatPassengerCard
              key={passengerKey}
              passenger={passenger}
              place={index + 1}
              primaryEntry={isPrimary ? undefined : entries[booking.primaryPassengerKey]}
              entry={entry}
              messages={isChecked ? messagesOf(passenger) : {}}
              enter={(change) => setEntries({ ...entries, [passengerKey]: { ...entry, ...change } })}
            />
          )
        );
      })}
      <CButton actionText="Check" onPress={check} />
    </>
  );
}

/** What no control of the check-in opens. */
function BoardingPass() {
  // Undefined means that no mail window is open; closing goes back to it and unmounts the window.
  const [mail, setMail] = useState<keyof typeof mails>();
  const [isLabelOpen, setLabelOpen] = useState(false);
  return (
    <MetaInfoContext value={metaInfoWithOffer}>
      <Samples width={360}>
        <Sample title="Baggage label">
          <BagLabelBanner open={() => setLabelOpen(true)} />
        </Sample>
        <Sample title="Offer">
          <AdvertisementBanner />
        </Sample>
        <Sample title="Passes by email">
          {(Object.keys(mails) as (keyof typeof mails)[]).map((name) => (
            <CButton key={name} buttonType="outline" actionText={name} onPress={() => setMail(name)} />
          ))}
        </Sample>
        <Sample title="Contacts">
          <Contacts />
        </Sample>
      </Samples>
      {isLabelOpen && <BagLabelWindow close={() => setLabelOpen(false)} />}
      {mail && <MailOutcome {...mails[mail]} close={() => setMail(undefined)} />}
    </MetaInfoContext>
  );
}

export default withApp(configureStore(), BoardingPass);
