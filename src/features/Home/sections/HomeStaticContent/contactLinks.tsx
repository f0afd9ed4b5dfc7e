/*
 * Builds the phone and mail links shared by the contact sections. Both wrap DirectLink; calls are
 * reported to the tracker, mails are not.
 */
import { MailIconBlack, NewCallIcon } from '#/icons';
import { DirectLink } from '#/shared/DirectLink';
import { updateDigitalDataWithParamsUtilFunction } from '../../model/clickAnalytics';

const trackCall = () =>
  updateDigitalDataWithParamsUtilFunction({ adobeEvent: 'Contact_Number_Clicks', pgPgInfoPageName: 'Home' });

type PhoneLinkProps = { tel: string; label: string; isLarge?: boolean };

/**
 * The tel is what gets dialled and the label is what is read, so they may be formatted
 * differently.
 */
export const PhoneLink = ({ tel, label, isLarge }: PhoneLinkProps) => (
  <DirectLink
    to={`tel:${tel}`}
    icon={isLarge ? <NewCallIcon width={16} height={20} viewBox="0 0 9 10" /> : <NewCallIcon width={9} height={10} />}
    label={label}
    isLarge={isLarge}
    onPress={trackCall}
  />
);

export const MailLink = ({ address }: { address: string }) => (
  <DirectLink to={`mailto:${address}`} icon={<MailIconBlack width={11} height={9} />} label={address} />
);
