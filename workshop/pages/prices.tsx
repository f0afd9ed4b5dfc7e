import { useState } from 'react';
import { Link, useSearchParams } from 'react-router-dom';
import { configureStore } from '#/features/App/store';
import { MetaInfoContext } from '#/utils/appContexts';
import { settings } from '#/utils/settings';
import { metaInfo } from '../../backend/data/metaInfo';
import { toBooking } from '../../backend/domain/bookingRecord';
import { applyPromocode } from '../../backend/domain/promoCode';
import type { Reservation } from '../../backend/domain/reservation';
import { sampleReservations } from '../../backend/domain/sampleReservations';
import { PromotionBox } from '../prices/PromotionBox';
import { ReviewFareBreakup } from '../prices/ReviewFareBreakup';
import { TCLoyaltyPointInfo } from '../prices/TCLoyaltyPointInfo';
import { Sample, Samples } from '../Sample';
import { withApp } from '../withApp';

const now = new Date();
const reservations = sampleReservations(now).filter(({ journeys }) => journeys.length > 0);

/** Takes one code, as if it had been typed. */
function Promotion({ reservation }: { reservation: Reservation }) {
  const [promo, setPromo] = useState<string>();
  return (
    <Sample title="Promotion">
      <PromotionBox
        currentBooking={toBooking(promo ? applyPromocode(reservation, promo) : reservation, now)}
        appliedPromo={promo}
        openClosePromoPopup={() => setPromo('FLYNOW')}
        removePromo={() => setPromo(undefined)}
      />
    </Sample>
  );
}

/** The price summary and the club's invitation, for each sample booking. */
function Prices() {
  const [query] = useSearchParams();
  const chosen = reservations.find(({ recordLocator }) => recordLocator === query.get('booking')) ?? reservations[0];
  if (!chosen) return null;
  const booking = toBooking(chosen, now);
  return (
    <MetaInfoContext value={{ ...metaInfo, tarlaClubUrl: settings.clubUrl }}>
      <nav style={{ display: 'flex', flexWrap: 'wrap' }}>
        {reservations.map(({ recordLocator }) => (
          <Link key={recordLocator} to={`?page=prices&booking=${recordLocator}`} style={{ marginRight: 12 }}>
            {recordLocator}
          </Link>
        ))}
      </nav>
      <Samples width={420}>
        <Sample title={`Price of ${booking.recordLocator}`}>
          <ReviewFareBreakup currentBooking={booking} bookingFlow />
        </Sample>
        <Sample title="Points to earn">
          <TCLoyaltyPointInfo currentBooking={booking} currencyConversionDataToINR={{ exchangeRate: 1 }} />
        </Sample>
        <Promotion key={chosen.recordLocator} reservation={chosen} />
      </Samples>
    </MetaInfoContext>
  );
}

export default withApp(configureStore(), Prices);
