import { StyleSheet } from 'react-native';
import { useLocation } from 'react-router';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import { LoginBtn } from '#/icons';
import { storageUtils } from '#/utils/storageUtils';
import { baseStyleGuide } from '#/utils/styleGuide';
import { prePaymentTexts } from '../model/texts';

/** An order is its customer's: the member gets one of their own. */
const leaveOrder = () => void storageUtils.clearJuspayOrderId();

/** Signs a guest in, who then comes back to this payment. */
export function SignInLink() {
  const { pathname, search } = useLocation();
  const here = pathname + search;
  return (
    <Link to="/profile/sign-in" state={{ redirectTo: here, backLink: here }} onClick={leaveOrder} style={styles.link}>
      <Text style={styles.label}>{prePaymentTexts.voucher.login}</Text>
      <LoginBtn width={12} height={14} fill={baseStyleGuide.sharonRoseApproxColor} />
    </Link>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 4 },
  label: { fontWeight: baseStyleGuide.semiBoldFontWeight, color: baseStyleGuide.sharonRoseApproxColor },
});
