/*
 * Shows a notice for the searched route and keeps it open until the traveller agrees. TravelNotice
 * finds the notice in the configuration and frames it; NoticeBody lays out its many optional
 * fields in a fixed order through Paragraph, Points and WideNotes. These draw nothing for a field
 * that is missing, so the body can pass on whatever the configuration holds. Agreeing clears a
 * flag in the shared results context, after which the screen turns to the fare terms.
 */
import { useContext } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { CustomModal } from '#/components/CustomModal';
import { LinkText } from '#/components/Link';
import { LinkedText } from '#/components/LinkedText';
import { Text } from '#/components/Text';
import type { TravelNotice as Notice } from '#/types/config';
import { MetaInfoContext } from '#/utils/appContexts';
import { gradient } from '#/utils/gradient';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { useFlightResults } from '../FlightResultsContext';
import { findTravelNotice } from '../model/rules/travelNotice';
import { AgencyTable } from './AgencyTable';

/**
 * Gives null for a missing or empty text, so that the gap between the paragraphs isn't spent on an
 * empty one.
 */
const Paragraph = ({ text }: { text?: string }) => (text ? <LinkedText style={styles.text}>{text}</LinkedText> : null);

/** With a heading, where there is one. */
function Points({ title, points = [] }: { title?: string; points?: readonly string[] }) {
  // Without points the heading goes too, so no title is left standing over nothing.
  if (points.length === 0) return null;
  // The text of a point is its key, so the points of one list have to differ.
  return (
    <>
      {title ? <Text style={[styles.text, styles.heading]}>{title}</Text> : null}
      {points.map((point) => (
        <View key={point} style={styles.point}>
          <Text style={styles.text}>•</Text>
          <LinkedText style={[styles.text, styles.pointText]}>{point}</LinkedText>
        </View>
      ))}
    </>
  );
}

/**
 * Notes that are shown on desktops alone. With a redirectUrl the inner lines become one link,
 * otherwise plain text.
 */
function WideNotes({ listPoints4, innerlistPoints, innerlistPoints1 = '', redirectUrl }: Notice) {
  // The second text counts only along with the first. 'A' and 'B' give two lines; 'A' alone gives
  // 'A' and a line break, which trim takes off; without the first there are no lines at all.
  const lines = innerlistPoints && `${innerlistPoints}\n${innerlistPoints1}`.trim();
  return (
    <>
      <Points points={listPoints4} />
      {lines && redirectUrl ? (
        <LinkText external to={redirectUrl} style={[styles.text, styles.inner, styles.link]}>
          {lines}
        </LinkText>
      ) : null}
      {lines && !redirectUrl ? <Text style={[styles.text, styles.inner]}>{lines}</Text> : null}
    </>
  );
}

function NoticeBody(notice: Notice) {
  const { isDesktop } = useContext(ScreenDimsContext);
  const { headnotepara1, subHeader2, redirectUrl } = notice;
  // headnotepara1 has three cases. An empty string brings in subHeader and subHeader1, a filled
  // one shows itself and the agency table, and a missing one does neither. That is why it is
  // compared with '' and not just tested for being falsy. subHeader2 is a link if there is a
  // redirectUrl and a paragraph if not.
  return (
    <>
      {headnotepara1 === '' && (
        <>
          <Paragraph text={notice.subHeader} />
          <Paragraph text={notice.subHeader1} />
        </>
      )}
      <Paragraph text={headnotepara1} />
      <Points points={notice.listPoints1} />
      {headnotepara1 ? <AgencyTable /> : null}
      {subHeader2 && redirectUrl ? (
        <LinkText external to={redirectUrl} style={[styles.text, styles.link]}>
          {subHeader2}
        </LinkText>
      ) : (
        <Paragraph text={subHeader2} />
      )}
      {isDesktop && <WideNotes {...notice} />}
      <Points points={notice.listPoints} />
      <Points title={notice.subHeader3} points={notice.listPoints2} />
      <Points title={notice.subHeader4} points={notice.listPoints3} />
      <Paragraph text={notice.footerNote1} />
      <Paragraph text={notice.footerNote} />
      <Paragraph text={notice.footerNote2} />
      <Paragraph text={notice.footerNote3} />
    </>
  );
}

/** What travellers on the searched route need before they may board. */
export function TravelNotice() {
  const { search, setIsModalForWarningOpen } = useFlightResults();
  const { isDesktop } = useContext(ScreenDimsContext);
  const notice = findTravelNotice(useContext(MetaInfoContext), search);
  // Stands below the hooks, which must run in the same order on every drawing, with or without a
  // notice.
  if (!notice) return null;
  // The modal is given no onClose, so the button is the one way out that is offered here.
  return (
    <CustomModal visible title={notice.header}>
      <View style={[baseStyleSheet.modalEnvelop, baseStyleSheet.contentCenter]}>
        <View style={[styles.card, isDesktop && styles.wideCard]}>
          <Text role="heading" aria-level={2} style={styles.title}>
            {notice.header}
          </Text>
          <ScrollView style={styles.body} contentContainerStyle={styles.content}>
            <NoticeBody {...notice} />
          </ScrollView>
          <CButton actionText="I AGREE" onPress={() => setIsModalForWarningOpen(false)} customStyles={styles.agree} />
        </View>
      </View>
    </CustomModal>
  );
}

const { defaultPadding, primaryBtnFontSize, primaryColor, semiBoldFontWeight, white } = baseStyleGuide;

/**
 * wideCard comes after card and replaces its width and height limit, while the maxWidth of 96%
 * still holds. The body may shrink, so a long notice scrolls between the title and the button
 * instead of pushing the button out of the card.
 */
const styles = StyleSheet.create({
  card: {
    width: 360,
    maxWidth: '96%',
    maxHeight: '60%',
    borderRadius: baseStyleGuide.defaultBorderRadius,
    backgroundColor: white,
    overflow: 'hidden',
  },
  wideCard: { width: 760, maxHeight: '80%' },
  title: {
    paddingVertical: 14,
    paddingHorizontal: defaultPadding,
    ...gradient(primaryColor, baseStyleGuide.primaryColorFirstShade),
    color: white,
    fontSize: baseStyleGuide.pseudoMediumFontSize,
    fontWeight: semiBoldFontWeight,
  },
  body: { flexShrink: 1 },
  content: { gap: 10, padding: defaultPadding },
  text: { fontSize: primaryBtnFontSize, lineHeight: 20 },
  heading: { fontWeight: baseStyleGuide.boldFontWeight },
  point: { flexDirection: 'row', gap: 8 },
  pointText: { flex: 1 },
  inner: { paddingLeft: 24 },
  link: { color: primaryColor },
  agree: { alignSelf: 'flex-end', margin: 12 },
});
