import { BookingNotice } from '#/AppComponents/BookingNotice';
import { CButton } from '#/components/CButton';
import { refundNotice } from '#/containers/Addons/model/texts';
import { navigation } from '#/platform/navigation';
import type { Sale } from './model/types';

/** For whoever gets money back: there is nothing to pay, and the trip is booked as it was changed. */
export function RefundNotice({ flow: { redirect } }: Sale) {
  const goOn = () => navigation.replace(redirect.url, redirect.state);
  return (
    <BookingNotice title={refundNotice.heading} text={refundNotice.description} goBack={goOn}>
      <CButton actionText={refundNotice.done} onPress={goOn} />
    </BookingNotice>
  );
}
