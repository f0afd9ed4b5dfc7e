import { ScrollView, StyleSheet, View } from 'react-native';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import { TripDownloadIcon } from '#/icons';
import { WindowCard } from '#/shared/WindowCard';
import { baseStyleGuide } from '#/utils/styleGuide';
import type { PassRecord } from '../model/rules/passRecords';

export const GLITCH =
  'There seems to be a glitch. Please retry in sometime or proceed to the airport check-in counters for issuance of boarding pass. Inconvenience is highly regretted.';

/** The addresses name the passenger, the route, and whether the pass is an infant's. */
const addressFor = (addresses: readonly string[], { passengerKey, route, isInfantBP }: PassRecord) =>
  addresses.find(
    (address) => address.includes(passengerKey) && address.includes(route) && address.includes('Infant') === isInfantBP,
  );

function PassRow({ pass, addresses }: { pass: PassRecord; addresses: readonly string[] }) {
  const address = addressFor(addresses, pass);
  return (
    <View style={styles.row}>
      <Text style={styles.name}>{pass.fullName}</Text>
      {address && (
        <Link
          external
          to={address}
          aria-label={`Download the pass of ${pass.fullName}, ${pass.route}`}
          style={styles.link}
        >
          <TripDownloadIcon width={22} height={22} />
        </Link>
      )}
    </View>
  );
}

type Props = { passes: readonly PassRecord[]; addresses: readonly string[]; close: () => void };

/** The passes as PDFs, route by route. */
export function DownloadWindow({ passes, addresses, close }: Props) {
  const routes = [...new Set(passes.map(({ route }) => route))];
  return (
    <WindowCard title="BOARDING PASS" close={close} style={styles.card}>
      {addresses.length === 0 ? (
        <Text style={styles.glitch}>{GLITCH}</Text>
      ) : (
        <ScrollView style={styles.list}>
          {routes.map((route) => (
            <View key={route}>
              <Text style={styles.route}>{route.replace('-', ' - ')}</Text>
              {passes
                .filter((pass) => pass.route === route)
                .map((pass) => (
                  <PassRow key={pass.id} pass={pass} addresses={addresses} />
                ))}
            </View>
          ))}
        </ScrollView>
      )}
    </WindowCard>
  );
}

const { defaultPadding } = baseStyleGuide;

const styles = StyleSheet.create({
  card: {
    width: '80%',
    maxWidth: 440,
    maxHeight: '50%',
  },
  glitch: { padding: defaultPadding, lineHeight: 20 },
  list: { maxHeight: 250 },
  route: {
    paddingHorizontal: defaultPadding,
    paddingVertical: 8,
    fontWeight: baseStyleGuide.semiBoldFontWeight,
    backgroundColor: baseStyleGuide.galleryApproxColor,
  },
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: defaultPadding, minHeight: 44 },
  name: { flex: 1 },
  link: { paddingHorizontal: defaultPadding, paddingVertical: 11 },
});
