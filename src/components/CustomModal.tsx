/*
 * Lays a dialog over the page with React Native's `Modal`. The caller's `visible` counts only
 * while the page is not hidden, and `useTurn` then decides whether the dialog is open. Inside
 * stand either the caller's children as they are, or `ModalContent`, which shows given content, a
 * loader or a card on a backdrop.
 */
import { type ReactNode, useContext, useState } from 'react';
import { Dimensions, Modal, Platform, StatusBar, StyleSheet, View } from 'react-native';
import { BackCloses } from '#/platform/BackCloses';
import { HiddenPageContext } from '#/utils/HiddenPageContext';
import { safeArea } from '#/utils/safeArea';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { ToastsContext } from '#/utils/ToastsContext';
import { PhoneWindow } from './PhoneWindow';
import { Text } from './Text';
import { TurnsContext, useTurn } from './useTurn';

type ContentProps = {
  /** Shown centred, in place of the forms below. */
  content?: ReactNode;
  /**
   * Has no effect next to `content`, which wins.
   */
  isLoader?: boolean;
  icon?: ReactNode;
  /**
   * Also names the dialog for screen readers, so it is worth passing along with children that draw
   * their own heading.
   */
  title?: string;
  description?: string;
  /** Leaves the page behind undimmed. */
  transparent?: boolean;
};

type Props = ContentProps & {
  visible: boolean;
  /** Shown as they are; their owner draws the backdrop. */
  children?: ReactNode;
  /** Called for the Escape key and the back button; without it the modal answers neither. */
  onClose?: () => void;
  /** `onClose` leaves the page below as well. A browser does that by itself when its traveller goes back. */
  closesPage?: boolean;
};

function LoaderContent({ icon, title }: ContentProps) {
  return (
    <View style={styles.loader} role="status" aria-live="polite">
      <View style={styles.loaderIcon}>{icon}</View>
      <Text style={styles.loaderTitle}>{title}</Text>
    </View>
  );
}

/**
 * An empty title or description is left out altogether, so it takes up no line in the card.
 */
function CardContent({ icon, title, description }: ContentProps) {
  return (
    <View style={styles.card}>
      {icon}
      {title ? <Text style={styles.title}>{title}</Text> : null}
      {description ? <Text style={styles.description}>{description}</Text> : null}
    </View>
  );
}

/**
 * Given content gets the common backdrop even if `isLoader` is set, since the flag is worked out
 * after looking at `content`. `transparent` drops the backdrop alone; the layer still fills the
 * window and centres what it holds.
 */
function ModalContent({ transparent, ...props }: ContentProps) {
  const isLoader = !props.content && props.isLoader;
  const backdrop = isLoader ? styles.loaderBackdrop : baseStyleSheet.modalEnvelop;
  const form = isLoader ? <LoaderContent {...props} /> : <CardContent {...props} />;
  return <View style={[styles.layer, !transparent && backdrop]}>{props.content || form}</View>;
}

/** Android's status bar lies over a dialog, too. */
const statusBarArea =
  Platform.OS === 'android' ? (
    <View style={{ height: StatusBar.currentHeight, backgroundColor: baseStyleGuide.codGrayApproxColor }} />
  ) : (
    safeArea.renderSafeAreaView(baseStyleGuide.codGrayApproxColor, baseStyleGuide.codGrayApproxColor)
  );

export function CustomModal({ visible, children, onClose, closesPage, ...content }: Props) {
  // Ready-made nodes, drawn once more inside the dialog: a native `Modal` lies above the whole
  // page and would cover the toasts there. On the web they are not repeated.
  const toasts = useContext(ToastsContext);
  // `useContext` has to stay on the left of `&&`. Behind `visible` it would be skipped while the
  // dialog is closed, which breaks React's rule of calling the same hooks in each render.
  const isOpen = useTurn(!useContext(HiddenPageContext) && visible);
  // One array for the life of this modal, given to everything inside it in place of the outer one.
  // An array made anew in each render would hand a new context value to its readers every time.
  const [turnsWithin] = useState(() => []);
  // With `||` an empty title counts as none: a loader is then called "Loading", and other dialogs
  // go without a name.
  const name = content.title || (content.isLoader ? 'Loading' : undefined);
  return (
    <>
      {/* Beside the dialog, which takes a moment to show: whoever goes back at once closes it all the same. */}
      {isOpen && onClose && !closesPage && <BackCloses onBack={onClose} />}
      <Modal visible={isOpen} transparent animationType="none" onRequestClose={onClose} aria-label={name}>
        <TurnsContext value={turnsWithin}>
          <PhoneWindow>
            {statusBarArea}
            {children || <ModalContent {...content} />}
            {Platform.OS !== 'web' && toasts}
          </PhoneWindow>
        </TurnsContext>
      </Modal>
    </>
  );
}

/**
 * Worked out once when the module loads, so turning or resizing the window later does not change
 * it. A window 800 high gives 224, which limits the card's width as well as its height.
 */
const cardLimit = 0.28 * Dimensions.get('window').height;

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  loaderBackdrop: { backgroundColor: baseStyleGuide.baseDarkTextColorWithOpacity(0.75) },
  loader: { width: 200, alignItems: 'center' },
  loaderIcon: {
    width: 80,
    height: 80,
    borderRadius: 40,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: baseStyleGuide.white,
    boxShadow: `0 0 20px ${baseStyleGuide.baseLightTextColorWithOpacity(0.5)}`,
  },
  loaderTitle: {
    marginTop: 20,
    color: baseStyleGuide.white,
    fontSize: baseStyleGuide.pseudoMediumFontSize,
    textAlign: 'center',
  },
  card: {
    maxWidth: cardLimit,
    maxHeight: cardLimit,
    padding: baseStyleGuide.defaultPadding,
    borderRadius: 5,
    alignItems: 'center',
    backgroundColor: baseStyleGuide.white,
  },
  title: {
    fontSize: 14,
    fontWeight: baseStyleGuide.semiBoldFontWeight,
    color: baseStyleGuide.baseDarkTextColorWithOpacity(0.87),
    textAlign: 'center',
  },
  description: {
    width: '85%',
    fontSize: baseStyleGuide.smallFontSize,
    color: baseStyleGuide.baseDarkTextColorWithOpacity(0.5),
    textAlign: 'center',
  },
});
