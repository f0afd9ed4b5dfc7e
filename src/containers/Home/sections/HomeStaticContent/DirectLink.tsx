import { StyleSheet } from 'react-native';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import { MailIconBlack, NewCallIcon } from '#/icons';
import { updateDigitalDataWithParamsUtilFunction } from '../../model/clickAnalytics';

const trackCall = () =>
  updateDigitalDataWithParamsUtilFunction({ adobeEvent: 'Contact_Number_Clicks', pgPgInfoPageName: 'Home' });

type PhoneLinkProps = { tel: string; label: string; isLarge?: boolean };

/** Dials a number. */
export const PhoneLink = ({ tel, label, isLarge }: PhoneLinkProps) => (
  <Link to={`tel:${tel}`} external target="_self" onClickHandler={trackCall} style={styles.row}>
    {isLarge ? <NewCallIcon width={16} height={20} /> : <NewCallIcon width={9} height={10} />}
    <Text style={isLarge ? styles.largeLabel : styles.label}>{label}</Text>
  </Link>
);

/** Begins a mail. */
export const MailLink = ({ address }: { address: string }) => (
  <Link to={`mailto:${address}`} external target="_self" style={styles.row}>
    <MailIconBlack width={11} height={9} />
    <Text style={styles.label}>{address}</Text>
  </Link>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8, paddingVertical: 4 },
  label: { fontSize: 14 },
  largeLabel: { fontSize: 17 },
});
