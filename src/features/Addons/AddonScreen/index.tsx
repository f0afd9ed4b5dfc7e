import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Centred } from '#/components/Centred';
import { PageContent } from '#/components/PageContent';
import { Text } from '#/components/Text';
import { Sticky } from '#/platform/Sticky';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { baseStyleGuide } from '#/utils/styleGuide';
import { FlightTabs } from './FlightTabs';
import { PaxList } from './PaxList';
import type { PaxStrip } from './usePaxStrip';
import { WidePaxList, type WideTexts } from './WidePaxList';

/** In a lower window, a phone's held sideways, the passengers scroll away with the choices. */
const LOW_WINDOW = 600;

type Props = {
  strip: PaxStrip;
  title: string;
  /** For the desktop layout, where the passengers stand beside the choices, with their prices. */
  wide: WideTexts;
  /** The booking's. */
  currencyCode?: string;
  /** What can be chosen for the selected passenger. */
  children: ReactNode;
};

/** The frame of every add-on screen: the flights, who is on board with what, and below or beside them the choices. */
export function AddonScreen({ strip, title, wide, currencyCode, children }: Props) {
  const { height, isDesktop } = useContext(ScreenDimsContext);
  const { selected, tabs, onSelected } = strip;

  if (!selected) {
    return (
      <PageContent contentContainerStyle={styles.nothing}>
        <Text style={styles.nothingText}>There is no flight for which this can be chosen.</Text>
      </PageContent>
    );
  }

  const tab = tabs.find(({ data }) => data.includes(selected.pax));
  const list = { paxList: tab?.data ?? [], selectedIndex: selected.index, onSelected };
  const heading = (
    <>
      <Text style={styles.title}>{title}</Text>
      <FlightTabs strip={strip} />
    </>
  );

  if (isDesktop) {
    return (
      <PageContent contentContainerStyle={styles.columns}>
        <View style={styles.sideColumn}>
          <Sticky>
            <View style={styles.card}>
              {heading}
              <WidePaxList {...list} texts={wide} currencyCode={currencyCode} />
            </View>
          </Sticky>
        </View>
        <View style={styles.choices}>{children}</View>
      </PageContent>
    );
  }

  const passengers = (
    <>
      {heading}
      <PaxList {...list} />
    </>
  );
  const isLow = height < LOW_WINDOW;
  return (
    <>
      {!isLow && <Centred>{passengers}</Centred>}
      <PageContent>
        {isLow && passengers}
        {children}
      </PageContent>
    </>
  );
}

const styles = StyleSheet.create({
  title: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    fontSize: baseStyleGuide.smallFontSize,
    color: baseStyleGuide.baseDarkTextColorWithOpacity(0.54),
  },
  columns: { flexDirection: 'row', gap: 24, paddingVertical: 16 },
  card: { backgroundColor: baseStyleGuide.white },
  sideColumn: { flex: 1 },
  choices: { flex: 2 },
  nothing: { alignItems: 'center', justifyContent: 'center', padding: 32 },
  nothingText: { textAlign: 'center', color: baseStyleGuide.doveGrayApproxColor },
});
