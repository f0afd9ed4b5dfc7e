import { StyleSheet } from 'react-native';
import { useLocation } from 'react-router';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import { LoginBtn } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';
import { prePaymentTexts } from '../model/texts';

/** Signs a guest in, who then comes back to this payment. */
export function SignInLink() {
  const { pathname, search } = useLocation();
  const here = pathname + search;
  return (
    <Link to="/profile/sign-in" state={{ redirectTo: here, backLink: here }} style={styles.link}>
      <Text style={styles.label}>{prePaymentTexts.voucher.login}</Text>
      <LoginBtn width={12} height={14} fill={baseStyleGuide.secondaryColor} />
    </Link>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 4 },
  label: { fontWeight: baseStyleGuide.semiBoldFontWeight, color: baseStyleGuide.secondaryColor },
});
