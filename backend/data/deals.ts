/** The cards under "Irresistible Deals"; `isView` is "1" for the desktop, "2" for phones, "3" for both. */
export const deals = [
  {
    title: 'First flight with us?',
    upto: 'On domestic flights',
    promoOffer: '10% OFF',
    icons: '/images/deals/card.webp',
    promoCode: 'Use code WELCOME10',
    validTill: ' 31st December',
    isView: '3',
  },
  {
    title: 'Weekend by the sea',
    upto: 'Return trips to Goa and Kochi',
    promoOffer: '₹750 OFF',
    icons: '/images/deals/beach.webp',
    promoCode: 'Use code SEASIDE',
    validTill: ' 31st March',
    isView: '3',
  },
  {
    title: 'Pick your seat',
    upto: 'Seats and meals on any flight',
    promoOffer: '25% OFF',
    icons: '/images/deals/seat.webp',
    promoCode: 'Use code ADDON25',
    validTill: ' 30th June',
    isView: '3',
  },
];
