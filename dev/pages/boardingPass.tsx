/*
 * Gathers pieces of the boarding pass page that need a trigger or special data: the baggage label,
 * an advertisement and the outcomes of sending passes by email. Buttons set local state, which
 * mounts the matching window, and closing it resets that state. The advertisement gets its content
 * through the meta info context instead of props.
 */
import { useState } from 'react';
import { CButton } from '#/components/CButton';
import { configureStore } from '#/containers/App/store';
import { AdvertisementBanner } from '#/containers/WebCheckIn/BoardingPass/AdvertisementBanner';
import { BagLabelBanner, BagLabelWindow } from '#/containers/WebCheckIn/BoardingPass/BagLabel';
import { MailOutcome } from '#/containers/WebCheckIn/BoardingPass/MailOutcome';
import { MetaInfoContext } from '#/utils/appContexts';
import { settings } from '#/utils/settings';
import { metaInfo } from '../../backend/data/metaInfo';
import { Sample, Samples } from '../Sample';
import { withApp } from '../withApp';

const advertisementBanner = {
  bannerImage: `${settings.imageHostUrl}/goa.webp`,
  redirect: true,
  redirectionUrl: settings.staticPagesUrl,
};
/**
 * The inner spread matters: without it the banner would replace all other settings of the boarding
 * pass page instead of joining them.
 */
const metaInfoWithOffer = {
  ...metaInfo,
  boardingPassPage: { ...metaInfo.boardingPassPage, advertisementBanner },
};

/**
 * Each key is a button text and each value the props given to MailOutcome. The last one passes
 * neither an outcome nor an address.
 */
const mails = {
  'Sent to the contact': { outcome: 'sent', emailAddress: 'priya@example.com' },
  Sent: { outcome: 'sent' },
  'Not sent': { outcome: 'failed' },
  'Not known yet': {},
} as const;

/** What no control of the boarding passes opens. */
function BoardingPass() {
  // Holds the key of the chosen outcome, not its props; undefined means that no window is open.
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
      </Samples>
      {isLabelOpen && <BagLabelWindow close={() => setLabelOpen(false)} />}
      {mail && <MailOutcome {...mails[mail]} close={() => setMail(undefined)} />}
    </MetaInfoContext>
  );
}

export default withApp(configureStore(), BoardingPass);
