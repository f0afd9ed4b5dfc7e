/*
 * Shows a grid of round picture tiles that lead to services outside the app. OutsideTile wraps the
 * shared TileContent in an external link, while GstTile wraps it in a button that raises a notice
 * instead. Each part reads isDesktop from the context and picks phoneStyles or desktopStyles, with
 * the common looks kept in styles.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { addError } from '#/features/App/model/actions';
import type { IconComponent } from '#/icons/CreateIcon';
import { MetaInfoContext } from '#/utils/appContexts';
import { notice } from '#/utils/errorItem';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { settings } from '#/utils/settings';
import { baseStyleGuide } from '#/utils/styleGuide';
import { updateDigitalDataWithParamsUtilFunction } from '../model/clickAnalytics';
import {
  ChangeAssistPicture,
  ClubPicture,
  CreditCardPicture,
  GstPicture,
  TaxiPicture,
  VisaPicture,
} from './pictures/linkPictures';
import { Section } from './Section';

const { changeAssistUrl, clubUrl, staticPagesUrl, taxiUrl } = settings;

type TileProps = { title: string; subtitle?: string; Picture: IconComponent };

/**
 * Both pictures keep nearly the same proportions, 60 by 49 and 47 by 38, and fill about the same
 * share of their discs of 100 and 80.
 */
function TileContent({ title, subtitle, Picture }: TileProps) {
  const { isDesktop } = useContext(ScreenDimsContext);
  const look = isDesktop ? desktopStyles : phoneStyles;
  return (
    <>
      <View style={[styles.disc, look.disc]}>
        <Picture {...(isDesktop ? { width: 60, height: 49 } : { width: 47, height: 38 })} />
      </View>
      <Text style={[styles.title, look.title]}>{title}</Text>
      {subtitle && <Text style={[styles.subtitle, look.subtitle]}>{subtitle}</Text>}
    </>
  );
}

/**
 * The address is split off for the link and the rest goes on to TileContent unchanged, so a new
 * content prop needs no change here.
 */
function OutsideTile({ to, ...tile }: TileProps & { to: string }) {
  const { isDesktop } = useContext(ScreenDimsContext);
  return (
    <Link to={to} external style={isDesktop ? desktopStyles.tile : phoneStyles.tile}>
      <TileContent {...tile} />
    </Link>
  );
}

/** Invoices are found on the airline's website alone. */
function GstTile() {
  const dispatch = useDispatch();
  const { isDesktop } = useContext(ScreenDimsContext);

  // The click is reported first, under the same event name as the tiles of PlanTravel, with
  // pgPlnTravel telling them apart. The notice then goes through addError, the channel for errors,
  // though nothing has failed.
  const showNotice = () => {
    updateDigitalDataWithParamsUtilFunction({
      adobeEvent: 'Plan_Your_Travel_Clicks',
      pgPgInfoPageName: 'Home Page',
      data: { pgPlnTravel: 'GST Invoice' },
    });
    const elsewhere = notice('remove_SSR_gst', `Please visit ${staticPagesUrl} to download GST Invoice`, {
      title: 'GST Alert',
      duration: 7000,
    });
    dispatch(addError(elsewhere));
  };
  return (
    <Touchable onPress={showNotice} style={isDesktop ? desktopStyles.tile : phoneStyles.tile}>
      <TileContent title="GST Invoice" Picture={GstPicture} />
    </Touchable>
  );
}

/**
 * Two addresses depend on the surroundings. The taxi link tells the partner site where the guest
 * came from, ending in source=velora-desktop or source=velora-mobile. The visa link prefers the
 * staticPagesUrl of the meta info and falls back to the settings only when that is null or
 * undefined; an empty string would be kept.
 */
export function ImportantLinks() {
  const { isDesktop } = useContext(ScreenDimsContext);
  const metaInfo = useContext(MetaInfoContext);
  return (
    <Section title="I Am Here For..." isCentred={isDesktop}>
      <View style={styles.tiles}>
        <OutsideTile
          title="Change Assist"
          subtitle={'(Choose alternate flight\nor refund for\nchanged/cancelled flights)'}
          Picture={ChangeAssistPicture}
          to={changeAssistUrl}
        />
        <OutsideTile title="TarlaClub" Picture={ClubPicture} to={clubUrl} />
        <OutsideTile title={'Velora Meridian\nCredit Card'} Picture={CreditCardPicture} to={`${clubUrl}/creditCards`} />
        <OutsideTile
          title="Taxi"
          Picture={TaxiPicture}
          to={`${taxiUrl}/?source=${isDesktop ? 'velora-desktop' : 'velora-mobile'}`}
        />
        <OutsideTile
          title="Visa Services"
          Picture={VisaPicture}
          to={`${metaInfo.staticPagesUrl ?? staticPagesUrl}/VisaServices.aspx`}
        />
        <GstTile />
      </View>
    </Section>
  );
}

/**
 * The radius of 50 is half of the desktop disc and more than half of the phone one, so both come
 * out as circles. The side margins of -6 give the subtitle 12 more than the tile's width.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', rowGap: 16 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 8,
    borderRadius: 50,
    backgroundColor: baseStyleGuide.wildSandApproxColor,
    boxShadow: `0 2px 6px ${baseStyleGuide.baseDarkTextColorWithOpacity(0.12)}`,
  },
  title: { textAlign: 'center' },
  /** Its longest line is a little wider than the tile. */
  subtitle: {
    marginTop: 2,
    marginHorizontal: -6,
    color: baseStyleGuide.doveGrayApproxColor,
    textAlign: 'center',
  },
});

/**
 * Three tiles fill a row, as 3 × 33.3% is 99.9%. Going over 100% would push the third onto the
 * next line.
 */
const phoneStyles = StyleSheet.create({
  tile: { width: '33.3%', alignItems: 'center' },
  disc: { width: 80, height: 80 },
  title: { fontSize: 14 },
  subtitle: { fontSize: baseStyleGuide.extraSmallerFontSize, lineHeight: 13 },
});

/**
 * All six tiles fit in one row, as 6 × 16.6% is 99.6%. With the limit of 160 the row stops growing
 * at 960 and stays centred on wider screens.
 */
const desktopStyles = StyleSheet.create({
  tile: { width: '16.6%', maxWidth: 160, alignItems: 'center' },
  disc: { width: 100, height: 100 },
  title: { fontSize: 17, fontWeight: baseStyleGuide.semiBoldFontWeight },
  subtitle: { fontSize: baseStyleGuide.extraSmallFontSize, lineHeight: 14 },
});
