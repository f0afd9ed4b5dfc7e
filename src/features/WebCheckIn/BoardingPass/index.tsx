import { type ReactNode, useContext, useState } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useLocation } from 'react-router';
import { CButton } from '#/components/CButton';
import { Centred, useInnerWidth, WidePage } from '#/components/Centred';
import { Image } from '#/components/Image';
import { PageContent } from '#/components/PageContent';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { MailIconBlack, TripDownloadIcon } from '#/icons';
import { takeLostFocus } from '#/platform/focus';
import { SafeAreaView } from '#/platform/SafeAreaView';
import { whiteLogo } from '#/platform/whiteLogo';
import { AddonTnCs } from '#/shared/AddonTnCs';
import { Loader } from '#/shared/Loader';
import { Page } from '#/shared/Page';
import { goHome, useBackLeadsHome } from '#/shared/useBackLeadsHome';
import type { Booking } from '#/types/booking';
import { trackAdobeEvent } from '#/utils/analytics/trackAdobeEvent';
import { GATES_CLOSE } from '#/utils/booking/checkIn';
import { isSodOrEltBooking } from '#/utils/booking/standby';
import { EMPTY } from '#/utils/empty';
import { gradient } from '#/utils/gradient';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useBeforeDrawing } from '#/utils/useOnChange';
import { useOnOpening } from '#/utils/useOnOpening';
import { fetchBoardingPassForBookingWithJourneyKey } from '../model/actions';
import { readBoardingPassPage } from '../model/boardingPassPage';
import { missingFlights, missingPassengers } from '../model/rules/missingPassengers';
import { type PassRecord, passRecords } from '../model/rules/passRecords';
import { selectCheckin } from '../model/selectors';
import { DownloadWindow, GLITCH } from './DownloadWindow';
import { PassCard } from './PassCard';
import { usePassDocuments } from './usePassDocuments';

const WIDE_CARD = 370;
/** Where another pass follows, its edge shows. */
const EDGE = 30;

function PassRow({ booking, passes }: { booking: Booking; passes: readonly PassRecord[] }) {
  const width = useInnerWidth();
  const { isDesktop } = useContext(ScreenDimsContext);
  const isInternational = booking.flags.isInternational.booking;
  const widthOf = ({ journeyKey }: PassRecord) => {
    if (isDesktop) return WIDE_CARD;
    const isOnly = passes.filter((pass) => pass.journeyKey === journeyKey).length === 1;
    return isOnly ? width : width - EDGE;
  };
  const cards = passes.map((pass) => (
    <PassCard key={pass.id} pass={pass} isInternational={isInternational} width={widthOf(pass)} />
  ));
  if (isDesktop) return <View style={styles.tiles}>{cards}</View>;
  return (
    <ScrollView
      horizontal
      // For those with a mouse: touch screens hide it.
      showsHorizontalScrollIndicator={Platform.OS === 'web'}
      style={styles.swiped}
      contentContainerStyle={styles.row}
    >
      {cards}
    </ScrollView>
  );
}

type TaskProps = { label: string; icon: ReactNode; onPress: () => void };

const Task = ({ label, icon, onPress }: TaskProps) => (
  <Touchable onPress={onPress} style={styles.task}>
    {icon}
    <Text>{label}</Text>
  </Touchable>
);

const homeLink = {
  text: 'Home',
  icon: <Image source={whiteLogo} resizeMode="contain" style={{ width: 73, height: 20 }} />,
  cb: goHome,
};

const taskTitles = { download: 'Downloading boarding pass', mail: 'Generating boarding pass' } as const;

type PassesProps = {
  booking: Booking;
  passes: readonly PassRecord[];
  /** The flights that were asked for, but have no pass for everybody. */
  missing: string;
};

function Passes({ booking, passes, missing }: PassesProps) {
  const [isNoteOpen, setNoteOpen] = useState(booking.flags.isInternational.booking);
  const documents = usePassDocuments(booking, passes);
  const closeNote = () => setNoteOpen(false);

  useOnOpening(() => {
    trackAdobeEvent.updateDigitalDataWithParams({
      adobeEvent: 'Virtual_Global_Page_Load',
      trpBkngRouteFlow: 'Web Check-in',
      pgPgInfoPageName: 'Boarding Pass Page',
      currentBooking: booking,
    });
  });

  return (
    <>
      <PageContent contentContainerStyle={styles.content}>
        {missing !== '' && (
          <Centred style={styles.missing}>
            <Text role="alert" style={styles.missingText}>
              {`Not checked in for ${missing}. Please try again, or check in at the airport.`}
            </Text>
          </Centred>
        )}
        <PassRow booking={booking} passes={passes} />
        <Centred style={styles.below}>
          <CButton actionText="Go Back To Home" onPress={goHome} customStyles={styles.home} />
          <View style={styles.tasks}>
            <Task label="Email" icon={<MailIconBlack width={25} height={20} />} onPress={documents.mail} />
            <View style={styles.line} />
            <Task label="Download" icon={<TripDownloadIcon width={24} height={24} />} onPress={documents.download} />
          </View>
        </Centred>
      </PageContent>
      <SafeAreaView edges={['bottom']} style={styles.strip}>
        <Text style={styles.stripText}>{GATES_CLOSE}</Text>
      </SafeAreaView>
      {documents.isListOpen && (
        <DownloadWindow passes={passes} addresses={documents.addresses} close={documents.closeList} />
      )}
      {isNoteOpen && (
        <AddonTnCs
          ssrId="webcInternational"
          setNavigationToTermsConditionsModal={closeNote}
          setAddonTnCDetailsVisibility={closeNote}
        />
      )}
      <Loader visible={documents.task !== undefined} title={documents.task && taskTitles[documents.task]} />
    </>
  );
}

const STANDBY = 'MOBILE STANDBY BOARDING PASS';

/** Small enough to stand beside the logo. */
const StandbyHeading = () => (
  <Text ref={takeLostFocus} role="heading" aria-level={1} style={styles.standby}>
    {STANDBY}
  </Text>
);

type NoPassProps = { isCheckinOver: boolean; tryAgain: () => void };

/** Only who isn't checked in reads that the check-in failed. */
function NoPass({ isCheckinOver, tryAgain }: NoPassProps) {
  const [isNoteOpen, setNoteOpen] = useState(!isCheckinOver);
  const closeNote = () => setNoteOpen(false);
  return (
    <WidePage value={false}>
      <View style={styles.band}>
        <Text style={styles.bandText}>No Boarding Pass</Text>
      </View>
      <Centred style={styles.below}>
        {isCheckinOver && (
          <>
            <Text style={styles.glitch}>{GLITCH}</Text>
            <CButton actionText="Retry" onPress={tryAgain} />
          </>
        )}
        <CButton buttonType="outline" actionText="Go Back To Home" onPress={goHome} />
      </Centred>
      {isNoteOpen && (
        <AddonTnCs
          ssrId="webcInternational"
          apiFailid
          setNavigationToTermsConditionsModal={closeNote}
          setAddonTnCDetailsVisibility={closeNote}
        />
      )}
    </WidePage>
  );
}

/** The boarding passes that the address names. */
export default function BoardingPass() {
  const dispatch = useDispatch();
  const { search, state } = useLocation();
  const { currentBooking, boardingPass, hasNoBoardingPass } = useSelector(selectCheckin);
  const { booking = currentBooking, passes: passesByJourney = EMPTY } = boardingPass;
  const { lookup, selections } = readBoardingPassPage(search);
  const passes = booking.journeys ? passRecords(booking, passesByJourney) : [];
  const isStandby = booking.journeys !== undefined && isSodOrEltBooking(booking);
  useBackLeadsHome();

  const isNew = state?.isNewBoardingPass === true;
  const load = () => dispatch(fetchBoardingPassForBookingWithJourneyKey({ lookup, selections, isNew }));

  // Before anything is drawn: the passes seen last may be others.
  useBeforeDrawing([search], () => {
    load();
  });

  return (
    <WidePage value>
      <Page
        title={isStandby ? STANDBY : 'MOBILE BOARDING PASS'}
        heading={isStandby && <StandbyHeading />}
        goBack={goHome}
        action={homeLink}
        style={styles.page}
      >
        {booking.journeys && passes.length > 0 && (
          <Passes booking={booking} passes={passes} missing={missingFlights(booking, selections)} />
        )}
        {hasNoBoardingPass && passes.length === 0 && (
          <NoPass
            isCheckinOver={
              !booking.journeys || selections.every((selection) => missingPassengers(booking, selection).length === 0)
            }
            tryAgain={load}
          />
        )}
        <Loader visible={passes.length === 0 && !hasNoBoardingPass} title="Generating your boarding pass" />
      </Page>
    </WidePage>
  );
}

const { defaultPadding, primaryColor, primaryColorFirstShade, white } = baseStyleGuide;

const styles = StyleSheet.create({
  standby: {
    marginLeft: 48,
    marginRight: 96,
    color: white,
    fontSize: baseStyleGuide.smallFontSize,
    fontWeight: baseStyleGuide.semiBoldFontWeight,
  },
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  content: { gap: 16, paddingBottom: 24 },
  missing: { padding: defaultPadding, backgroundColor: white },
  missingText: { color: baseStyleGuide.error, lineHeight: 20 },
  swiped: { flexGrow: 0 },
  row: { gap: 10, paddingBottom: 10 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 20, paddingTop: 20 },
  below: { gap: 16, padding: defaultPadding },
  home: { width: '100%', maxWidth: 370, alignSelf: 'center' },
  tasks: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  task: { alignItems: 'center', justifyContent: 'flex-end', gap: 6, height: 60, minWidth: 110, padding: 8 },
  line: { width: 1, height: 30, backgroundColor: baseStyleGuide.borderGrey },
  strip: { backgroundColor: baseStyleGuide.galleryApproxColor },
  stripText: { padding: 12, fontSize: baseStyleGuide.smallFontSize, textAlign: 'center' },
  band: { padding: 12, ...gradient(primaryColor, primaryColorFirstShade) },
  bandText: { color: white, fontSize: baseStyleGuide.smallFontSize, textAlign: 'center' },
  glitch: { lineHeight: 20 },
});
