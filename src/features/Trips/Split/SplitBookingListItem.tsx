import { SplitBookingIcon } from '#/icons';
import { navigation } from '#/platform/navigation';
import { EntryCard } from '#/shared/Trip/EntryCard';
import { useOpenBooking } from '../useOpenBooking';

/** Leads to the page where some travellers get a booking of their own. */
export function SplitBookingListItem() {
  const { addressOf } = useOpenBooking();
  return (
    <EntryCard
      icon={<SplitBookingIcon width={18} height={18} />}
      title="Split PNR"
      badge="NEW"
      description="Enjoy flexibility with our 'Split PNR' feature! Effortlessly separate passengers into a new PNR with replicated details, making it easy to manage individual cancellations or rescheduling within group bookings."
      onPress={() => navigation.push(addressOf('split'))}
    />
  );
}
