import { StyleSheet, View } from 'react-native';
import { airlineName } from '#/clientConfig/airlineName';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import { baseStyleGuide } from '#/utils/styleGuide';
import { homeMessages } from '../../model/texts';
import { PlainTitle, Section } from '../Section';

interface PageLink {
  readonly id: number;
  readonly label: string;
  readonly link: string;
  readonly external: boolean;
}

/**
 * The id is the React key, so it must be unique within one list; the two columns may reuse ids.
 */
const Column = ({ title, links }: { title: string; links: readonly PageLink[] }) => (
  <View style={styles.column}>
    <PlainTitle title={title} />
    <View>
      {links.map(({ id, label, link, external }) => (
        <Link key={id} to={link} external={external} style={styles.link}>
          <Text style={styles.label}>{label}</Text>
        </Link>
      ))}
    </View>
  </View>
);

/**
 * The year is read at render, so a screen left open over New Year keeps the old one until it
 * renders again.
 */
export const AboutUs = () => (
  <Section>
    <View style={styles.columns}>
      <Column title="About Us" links={homeMessages.aboutUsLinks} />
      <Column title="Informative" links={homeMessages.informativeLinks} />
    </View>
    <Text style={styles.notice}>{`© ${new Date().getFullYear()} ${airlineName}. All rights reserved.`}</Text>
  </Section>
);

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: 16 },
  column: { flex: 1, gap: 4 },
  link: { paddingVertical: 7 },
  label: { fontSize: 14, color: baseStyleGuide.darkGrey },
  notice: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.boulderApproxColor },
});
