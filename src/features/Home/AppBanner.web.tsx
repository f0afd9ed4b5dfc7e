/*
 * Renders a bar that offers the app for installation, or nothing when the page holds no matching
 * offer. The offer is read from a global as the component's initial state, so the answer stays
 * fixed for as long as the banner is mounted. Closing is left to the parent: the close button and
 * the install link both call `hide`, and the parent must then stop rendering the banner.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Centred } from '#/components/Centred';
import { Image } from '#/components/Image';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { DarkCloseIcon } from '#/icons';
import { baseStyleGuide } from '#/utils/styleGuide';
import appIcon from '#images/favicon.svg';
import { homeMessages } from './model/texts';

declare global {
  /** The browser's offer to install the app, where the page has kept it. */
  var deferredPrompt: { readonly platforms?: readonly string[] } | undefined;
}

/**
 * Only the first platform counts: ['play'] gives true, ['web', 'play'] gives false. An unset
 * prompt or an empty list ends the chain in undefined, which also gives false.
 */
const isAppOffered = () => globalThis.deferredPrompt?.platforms?.[0] === 'play';

/** Offers the phone's app to those who use the web page instead. */
export function AppBanner({ hide }: { hide: () => void }) {
  // The function is passed uncalled, so that React runs it for the initial state only. A prompt
  // that arrives after mounting does not bring the banner up.
  const [isOffered] = useState(isAppOffered);
  const { header, text, appLink } = homeMessages.installBanner;
  if (!isOffered) return null;

  return (
    <View role="complementary" style={styles.banner}>
      <Centred style={styles.content}>
        <Touchable aria-label="Close" onPress={hide} hitSlop={16}>
          <DarkCloseIcon width={12} height={12} fill={baseStyleGuide.white} />
        </Touchable>
        <Image source={appIcon} style={styles.icon} />
        <View style={styles.texts}>
          <Text style={styles.header}>{header}</Text>
          <Text style={styles.text}>{text}</Text>
        </View>
        <Link to={appLink} external onClickHandler={hide} style={styles.install}>
          <Text style={styles.installText}>INSTALL</Text>
        </Link>
      </Centred>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { backgroundColor: baseStyleGuide.white },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: baseStyleGuide.defaultPadding,
    paddingVertical: 8,
  },
  icon: { width: 44, height: 44, borderRadius: 8 },
  texts: { flex: 1 },
  header: { fontWeight: baseStyleGuide.boldFontWeight, fontSize: baseStyleGuide.pseudoMediumFontSize },
  text: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.doveGrayApproxColor },
  install: {
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: baseStyleGuide.defaultBorderRadius,
    backgroundColor: baseStyleGuide.primaryColor,
  },
  installText: { color: baseStyleGuide.white, fontWeight: baseStyleGuide.boldFontWeight },
});
