/*
 * Draws the bar at the head of a page: back arrow, title, a component of the caller's and an
 * action item, each of them optional. While mounted it also passes the title to `usePageTitle` and
 * the back callback to `useBackButton`. The arrow and the action item are positioned absolutely,
 * so they don't push the title aside; its margins keep it clear of them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderBackArrowIcon } from '#/icons';
import { useBackButton } from '#/platform/backButton';
import { takeLostFocus } from '#/platform/focus';
import { usePageTitle } from '#/platform/pageTitle';
import { gradient } from '#/utils/gradient';
import { baseStyleGuide } from '#/utils/styleGuide';
import { Centred, WidePage } from './Centred';
import { Text } from './Text';
import { Touchable } from './Touchable';

type Props = {
  headerText?: string;
  isBackButton?: boolean;
  /** Also answers Android's back button, whether the arrow shows or not. */
  backButton?: { readonly cb?: () => void; readonly testID?: string };
  /**
   * Not enough alone: the item is drawn only if `actionItem` has a text too, even where an icon
   * takes the text's place on screen.
   */
  isActionItem?: boolean;
  /** With an icon its text is only read out. */
  actionItem?: {
    readonly text?: string;
    readonly icon?: ReactNode;
    readonly cb?: () => void;
    readonly testID?: string;
  };
  headerComponent?: ReactNode;
  /**
   * Changes the gradient only; title, arrow and action text stay light on both.
   */
  isDarkBackGround?: boolean;
};

function BackArrow({ cb, testID }: NonNullable<Props['backButton']>) {
  return (
    <Touchable aria-label="Back" onPress={cb} testID={testID} style={styles.backArrow}>
      <HeaderBackArrowIcon width={13} height={12} fill={baseStyleGuide.baseLightTextColor} />
    </Touchable>
  );
}

/**
 * With an icon the text becomes the label that is read out. `testID` sits on the drawn text, so an
 * item with an icon doesn't carry it.
 */
function ActionItem({ text, icon, cb, testID }: NonNullable<Props['actionItem']>) {
  // The wrapper calls `cb` without the press event, whereas the back arrow hands its `cb` straight
  // to `onPress`.
  return (
    <Touchable aria-label={icon ? text : undefined} onPress={() => cb?.()} style={styles.actionItem}>
      {icon ?? (
        <Text style={styles.actionText} testID={testID}>
          {text}
        </Text>
      )}
    </Touchable>
  );
}

export function Header({
  headerText,
  isBackButton,
  backButton,
  isActionItem,
  actionItem,
  headerComponent,
  isDarkBackGround,
}: Props) {
  useBackButton(backButton?.cb);
  usePageTitle(headerText);

  // The title is keyed by its own text, so a changed title mounts a new element and
  // `takeLostFocus` is called with it. Without the key the same element would stay and the ref
  // would not run again.
  return (
    <View style={[styles.bar, isDarkBackGround ? styles.dark : styles.brand]}>
      <WidePage value>
        <Centred style={styles.content}>
          {isBackButton && <BackArrow {...backButton} />}
          {headerText ? (
            <Text
              key={headerText}
              ref={takeLostFocus}
              role="heading"
              aria-level={1}
              style={[styles.title, Boolean(actionItem?.icon) && styles.besideLogo]}
              numberOfLines={1}
            >
              {headerText}
            </Text>
          ) : null}
          {headerComponent}
          {isActionItem && actionItem?.text && <ActionItem {...actionItem} />}
        </Centred>
      </WidePage>
    </View>
  );
}

const { baseLightTextColor, codGrayApproxColor, primaryColor, primaryColorFirstShade } = baseStyleGuide;

/**
 * The title keeps 48 free on either side, and `besideLogo` widens the right margin to 96 for an
 * icon. A title too long for what remains shrinks and is cut to one line.
 */
const styles = StyleSheet.create({
  bar: { minHeight: 52 },
  content: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  brand: gradient(primaryColor, primaryColorFirstShade),
  dark: gradient(codGrayApproxColor, '#333333'),
  backArrow: {
    position: 'absolute',
    left: 0,
    top: 0,
    bottom: 0,
    zIndex: 1,
    justifyContent: 'center',
    paddingHorizontal: baseStyleGuide.defaultPadding,
  },
  title: {
    flexShrink: 1,
    marginHorizontal: 48,
    color: baseLightTextColor,
    fontSize: baseStyleGuide.pseudoMediumFontSize,
    fontWeight: baseStyleGuide.semiBoldFontWeight,
  },
  besideLogo: { marginRight: 96 },
  actionItem: { position: 'absolute', right: 16, height: 40, justifyContent: 'center' },
  actionText: {
    color: baseLightTextColor,
    fontSize: baseStyleGuide.regularFontSize,
    fontWeight: baseStyleGuide.normalFontWeight,
  },
});
