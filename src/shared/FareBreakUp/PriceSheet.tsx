import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Convenience } from '#/components/Convenience';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { CrossCloseIcon } from '#/icons';
import type { Booking } from '#/types/booking';
import { isFareLockBookingOnly } from '#/utils/booking/fareHold';
import { hasConvenienceFee } from '#/utils/booking/productClasses';
import { baseStyleGuide } from '#/utils/styleGuide';

type Props = {
  heading: string;
  /** What its payment costs on top is told. */
  booking?: Booking;
  onClose?: () => void;
  children: ReactNode;
};

/**
 * The note names the fees of new bookings, also of those whose fare was held first. What a trip's later purchases cost on
 * top, the payment page tells.
 */
const isNoteTrue = (booking: Booking) =>
  (booking.recordLocator === null || isFareLockBookingOnly(booking)) && hasConvenienceFee(booking);

/** What a price is made of, under a heading with the note on convenience fees where there may be one. */
export function PriceSheet({ heading, booking, onClose, children }: Props) {
  const [isNoteOpen, setIsNoteOpen] = useState(false);
  return (
    <View style={[styles.sheet, isNoteOpen && styles.roomForNote]}>
      <View style={styles.top}>
        <View style={styles.titles}>
          <Text role="heading" aria-level={2} style={styles.heading}>
            {heading}
          </Text>
          {booking && isNoteTrue(booking) && <Convenience onToggleClick={setIsNoteOpen} />}
        </View>
        {onClose && (
          <Touchable aria-label="Close" onPress={onClose} hitSlop={12} style={styles.close}>
            <CrossCloseIcon width={14} height={14} />
          </Touchable>
        )}
      </View>
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
    </View>
  );
}

const padding = baseStyleGuide.defaultPadding;

const styles = StyleSheet.create({
  sheet: { flexShrink: 1 },
  roomForNote: { minHeight: 360 },
  top: { flexDirection: 'row', zIndex: 1, paddingTop: padding, paddingHorizontal: padding, paddingBottom: 8 },
  titles: { flex: 1, gap: 4 },
  heading: { fontSize: baseStyleGuide.mediumFontSize, fontWeight: baseStyleGuide.boldFontWeight },
  close: { alignSelf: 'flex-start', padding: 4 },
  content: { paddingHorizontal: padding, paddingBottom: padding },
});
