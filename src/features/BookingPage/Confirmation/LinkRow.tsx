/*
 * Renders a full-width row with a title and a chevron, used by the confirmation's sections to lead
 * to their detail pages.
 */
import { StyleSheet } from 'react-native';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import { RightChevron } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';

/**
 * Link does the navigating from the path; onPress runs on the same click, and the callers here use
 * it for tracking.
 */
type Props = { title: string; to: string; onPress: () => void };

/** Leads to a page behind the confirmation. */
export const LinkRow = ({ title, to, onPress }: Props) => (
  <Link to={to} onClick={onPress} style={styles.row}>
    <Text style={styles.title}>{title}</Text>
    <RightChevron width={7} height={12} fill={baseStyleGuide.boulderApproxColor} />
  </Link>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingVertical: 14 },
  title: { fontWeight: baseStyleGuide.semiBoldFontWeight },
});
