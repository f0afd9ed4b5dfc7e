/*
 * Draws a card for each error in the list, over the page through a portal or, on a desktop that
 * asks for it, inside a modal. On a desktop the cards stand one below the other; on a phone they
 * share one spot, so the newest covers the older ones.
 */
import { StyleSheet, View } from 'react-native';
import type { ErrorItem } from '#/utils/errorItem';
import { CustomModal } from './CustomModal';
import { ErrorCard } from './ErrorCard';
import { Portal } from './Portal';

type Props = {
  /** Oldest first. */
  errorList: readonly ErrorItem[];
  deleteError: (item: ErrorItem) => void;
  wrapErrorInModal?: boolean;
  isDesktop?: boolean;
};

export function ErrorHandler({ errorList, deleteError, wrapErrorInModal = false, isDesktop = false }: Props) {
  if (errorList.length === 0) return null;

  // The status serves as the key, so no two errors in the list may share one.
  const cards = errorList.map((item) => (
    <View key={String(item.status)} style={isDesktop ? styles.desktopCard : styles.phoneCard}>
      <ErrorCard element={item} deleteError={deleteError} isDesktop={isDesktop} />
    </View>
  ));

  // On phones `wrapErrorInModal` has no effect.
  if (isDesktop && wrapErrorInModal) {
    return <CustomModal visible transparent content={<View>{cards}</View>} />;
  }
  return (
    <Portal>
      <View style={[styles.cards, isDesktop && styles.desktopCards]}>{cards}</View>
    </Portal>
  );
}

/**
 * `box-none` lets presses beside a card reach the page beneath.
 */
const styles = StyleSheet.create({
  cards: { position: 'absolute', left: 0, right: 0, bottom: 70, pointerEvents: 'box-none' },
  desktopCards: { alignItems: 'center' },
  desktopCard: { marginTop: 10 },
  phoneCard: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center', pointerEvents: 'box-none' },
});
