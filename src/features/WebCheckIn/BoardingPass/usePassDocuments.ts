import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { mailPasses, writePassDocuments } from '#/api/checkin';
import { addError } from '#/features/App/model/actions';
import { openWindow } from '#/platform/openWindow';
import type { PassDocumentsRequest } from '#/types/boardingPass';
import type { Booking } from '#/types/booking';
import { trackAdobeEvent } from '#/utils/analytics/trackAdobeEvent';
import { segmentsOf } from '#/utils/booking/segments';
import { SECOND } from '#/utils/durations';
import { notice } from '#/utils/errorItem';
import { namesForAirport } from '../model/checkinRequest';
import { passesSent } from '../model/notices';
import type { PassRecord } from '../model/rules/passRecords';

const notSent = notice('Email sending failed', 'Failed to send email. Please try again after sometime.', {
  duration: 4 * SECOND,
});

/** One for each journey, naming those whose passes show. */
function requestsFor(booking: Booking, passes: readonly PassRecord[]) {
  const journeyKeys = [...new Set(passes.map(({ journeyKey }) => journeyKey))];
  return journeyKeys.map((journeyKey): PassDocumentsRequest => {
    const passengers = passes.filter((pass) => pass.journeyKey === journeyKey).map(({ passengerKey }) => passengerKey);
    return {
      ...namesForAirport(booking, segmentsOf(booking, journeyKey), passengers),
      emailAddress: booking.contacts.P?.emailAddress,
      type: 2,
      format: 1,
    };
  });
}

/** The passes as PDFs, to be opened or sent. */
export function usePassDocuments(booking: Booking, passes: readonly PassRecord[]) {
  const dispatch = useDispatch();
  const [addresses, setAddresses] = useState<readonly string[]>([]);
  const [isListOpen, setListOpen] = useState(false);
  const [task, setTask] = useState<'download' | 'mail'>();

  async function write() {
    const requests = requestsFor(booking, passes).map((request) =>
      writePassDocuments({ ...request, isDesktop: false }),
    );
    return (await Promise.all(requests)).flat();
  }

  /** The only one opens at once, unless the browser keeps its window back. */
  async function download() {
    setTask('download');
    const documents = addresses.length > 0 ? addresses : await write().catch(() => []);
    setAddresses(documents);
    setTask(undefined);
    const [only, ...others] = documents;
    const isShown = only !== undefined && others.length === 0 && (await openWindow(only));
    setListOpen(!isShown);
  }

  async function mail() {
    trackAdobeEvent.trackEvent('Send_Email');
    setTask('mail');
    const answers = await Promise.allSettled(requestsFor(booking, passes).map(mailPasses));
    setTask(undefined);
    dispatch(addError(answers.every(({ status }) => status === 'fulfilled') ? passesSent : notSent));
  }

  return { addresses, isListOpen, closeList: () => setListOpen(false), task, download, mail };
}
