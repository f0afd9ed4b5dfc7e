/*
 * Offers the baggage label in two steps: a banner among the boarding passes, and a window that
 * explains the label and links to its PDF. Neither part keeps state. The parent passes `open` and
 * `close` and decides when the window is mounted. Wording comes from the meta info where it is
 * set, and otherwise from the built-in texts.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomModal } from '#/components/CustomModal';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { webCheckinTexts } from '#/features/WebCheckIn/model/texts';
import { AlertIcon, CrossCloseIcon } from '#/icons';
import { MetaInfoContext } from '#/utils/appContexts';
import { gradient } from '#/utils/gradient';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { settings } from '#/utils/settings';
import { baseStyleGuide } from '#/utils/styleGuide';
import { DownloadPassIcon } from '../icons';
import { PdfDrawing } from './PdfDrawing';

/**
 * The built-in wording, used for each text that the meta info leaves out or leaves empty.
 */
const texts = webCheckinTexts.bagLabel;
/**
 * One PDF for everybody: the address has nothing of the booking or passenger in it.
 */
const LABEL = `${settings.imageHostUrl}/ZVBaggageDetailsLabel.pdf`;

/** Leads to the window below. */
export function BagLabelBanner({ open }: { open: () => void }) {
  // The fallback object lets the banner be drawn with the built-in texts while no placeholders are
  // configured. The texts are joined with `||`, so an empty string falls back as well, which `??`
  // would not do.
  const { baggageLabelContainer } = useContext(MetaInfoContext).boardingPassPage?.placeHolders ?? {};
  return (
    <Touchable onPress={open} style={styles.banner}>
      <PdfDrawing width={30} height={35} />
      <View style={styles.bannerTexts}>
        <Text style={styles.bannerTitle}>
          {baggageLabelContainer?.containerHeader || texts.bagLabelContainerHeader}
        </Text>
        <Text style={styles.bannerText}>{baggageLabelContainer?.containerBody || texts.bagLabelContainerBody}</Text>
      </View>
      <DownloadPassIcon width={16} height={20} viewBox="0 0 11 14" />
    </Touchable>
  );
}

/** Why a bag needs its label, and the label to print. */
export function BagLabelWindow({ close }: { close: () => void }) {
  // On desktop the card narrows from 90% to half the width and gets an alert icon in its head.
  const { isDesktop } = useContext(ScreenDimsContext);
  const { baggageLabelModal } = useContext(MetaInfoContext).boardingPassPage?.placeHolders ?? {};
  // Kept in a variable because it is used twice, as the heading in the card and as the title of
  // the modal.
  const title = baggageLabelModal?.modalHeader || texts.bagLabelHeader;
  // The link leaves the app for the PDF and doesn't call `close`, so the window stays until it is
  // closed.
  const card = (
    <View style={[styles.card, isDesktop && styles.wideCard]}>
      <View style={styles.head}>
        {isDesktop && <AlertIcon width={19} height={20} viewBox="0 0 15 16" />}
        <Text role="heading" aria-level={2} style={styles.title}>
          {title}
        </Text>
        <Touchable aria-label="Close" hitSlop={12} onPress={close}>
          <CrossCloseIcon width={14} height={14} fill={baseStyleGuide.doveGrayApproxColor} />
        </Touchable>
      </View>
      <Text style={styles.text}>{baggageLabelModal?.modalBody || texts.bagLabelDescription}</Text>
      <Link external to={LABEL} style={styles.link}>
        <Text style={styles.linkText}>{baggageLabelModal?.buttonText || texts.bagLabelButtonText}</Text>
      </Link>
    </View>
  );
  // The modal is visible for as long as this component is mounted, so `close` has to make the
  // parent stop rendering it. The cross in the card and the modal's own closing both lead there.
  return <CustomModal visible title={title} onClose={close} content={card} />;
}

const { boldFontWeight, defaultPadding, white } = baseStyleGuide;

/**
 * In both rows the text has `flex: 1` and takes the space that the icons leave. `wideCard` has to
 * come after `card` in the style list, since the later width wins.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: defaultPadding,
    ...gradient(baseStyleGuide.codGrayApproxColor, baseStyleGuide.doveGrayApproxColor),
  },
  bannerTexts: { flex: 1, gap: 4 },
  bannerTitle: { color: white, fontWeight: boldFontWeight },
  bannerText: { color: white, fontSize: baseStyleGuide.smallFontSize, lineHeight: 17 },
  card: {
    width: '90%',
    gap: 16,
    padding: 20,
    borderRadius: baseStyleGuide.borderRadiusLarge,
    backgroundColor: white,
  },
  wideCard: { width: '50%' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1, fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: boldFontWeight },
  text: { lineHeight: 20 },
  link: { padding: 12, borderRadius: baseStyleGuide.defaultBorderRadius, backgroundColor: baseStyleGuide.primaryBtnBg },
  linkText: { color: white, fontWeight: baseStyleGuide.primaryBtnFontWeight, textAlign: 'center' },
});
