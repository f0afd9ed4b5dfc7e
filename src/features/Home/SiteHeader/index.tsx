/*
 * Lays out the site's top bar: logo, menu and member block in one row. The menu turns the table of
 * entries into links or dropdowns and keeps one open id for them all, so no two panels are open
 * together. Link clicks and panel openings are tracked under the entry's label. The window width
 * picks the spacing of the menu and the size of its labels.
 */
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Centred } from '#/components/Centred';
import { Image } from '#/components/Image';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import { takeLostFocus } from '#/platform/focus';
import { whiteLogo } from '#/platform/whiteLogo';
import { trackAdobeEvent } from '#/utils/analytics/trackAdobeEvent';
import { MetaInfoContext } from '#/utils/appContexts';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { baseStyleGuide } from '#/utils/styleGuide';
import { MemberBlock } from './MemberBlock';
import { MenuDropdown } from './MenuDropdown';
import { RowsPanel, SectionsPanel } from './menuPanels';
import { HeaderListItems, menuAddress } from './menuTables';

/**
 * The event and page name are fixed; only the label differs between calls.
 */
const track = (pgHdrLink: string) =>
  trackAdobeEvent.updateDigitalDataWithParams({
    adobeEvent: 'Header_Link_Clicks',
    pgPgInfoPageName: 'Home Page',
    data: { pgHdrLink },
  });

/** From here on the entries have their full size. */
const ROOMY_WIDTH = 1240;

function Menu() {
  const metaInfo = useContext(MetaInfoContext);
  const { width } = useContext(ScreenDimsContext);
  // The id of the entry whose panel is open, or 0 for none. Ids in the table start at 3, so 0
  // matches no entry.
  const [openId, setOpenId] = useState(0);
  // A width of 1240 already counts as roomy, 1239 does not.
  const isRoomy = width >= ROOMY_WIDTH;
  const labelStyle = isRoomy ? styles.roomyLabel : styles.tightLabel;

  return (
    <View role="navigation" aria-label="Site" style={[styles.menu, isRoomy && styles.roomyMenu]}>
      {HeaderListItems.map((item) => {
        const { id, label } = item;
        // Only dropdowns have this key. The test also narrows the type, so menuAddress gets a row
        // and the code below a dropdown.
        if (!('additionalItems' in item)) {
          return (
            <Link
              key={id}
              to={menuAddress(item, metaInfo)}
              external
              onClickHandler={() => track(label)}
              testID={`test-id-${label}`}
            >
              <Text style={[styles.label, labelStyle]}>{label}</Text>
            </Link>
          );
        }
        // Hovering over an entry that a press has already opened calls this again; the check keeps
        // that from being tracked twice.
        const open = () => {
          if (openId !== id) track(label);
          setOpenId(id);
        };
        // A close can arrive after another entry has opened. If entry 3 closes while the current
        // id is 6, the id stays 6; setting 0 outright would shut the new panel.
        return (
          <MenuDropdown
            key={id}
            label={label}
            labelStyle={labelStyle}
            isOpen={openId === id}
            open={open}
            close={() => setOpenId((current) => (current === id ? 0 : current))}
            width={item.isInSections ? 580 : 570}
            height={item.isInSections ? 190 : 410}
          >
            {item.isInSections ? (
              <SectionsPanel sections={item.additionalItems} />
            ) : (
              <RowsPanel rows={item.additionalItems} />
            )}
          </MenuDropdown>
        );
      })}
    </View>
  );
}

/** The top bar of the airline's site in wide windows. */
export default function Header() {
  return (
    <Centred role="banner" style={styles.bar}>
      <View ref={takeLostFocus} role="heading" aria-level={1}>
        <Link to="/" aria-label="Velora">
          <Image source={whiteLogo} resizeMode="contain" style={styles.logo} alt="Velora" />
        </Link>
      </View>
      <Menu />
      <MemberBlock />
    </Centred>
  );
}

/**
 * The panels hang below the bar's 60, and the zIndex lifts them with the bar over neighbours that
 * have a lower one.
 */
const styles = StyleSheet.create({
  bar: {
    zIndex: 2,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 20,
    height: 60,
    paddingHorizontal: baseStyleGuide.defaultPadding,
  },
  logo: { width: 120, height: 32 },
  menu: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  roomyMenu: { gap: 20 },
  label: { color: baseStyleGuide.white },
  tightLabel: { fontSize: 13 },
  roomyLabel: { fontSize: 15 },
});
