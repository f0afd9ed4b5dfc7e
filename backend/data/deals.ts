/**
 * The cards under "Irresistible Deals"; `isView` is "1" for the desktop, "2" for phones, "3" for both. Each icon is a
 * file of that name in `pictures/`.
 */
export const deals = [
  {
    title: 'First flight with us?',
    upto: 'On domestic flights',
    promoOffer: '10% OFF',
    icons: 'deal-card',
    promoCode: 'Use code WELCOME10',
    validTill: ' 31st December',
    isView: '3',
  },
  {
    title: 'Weekend by the sea',
    upto: 'Return trips to Goa and Kochi',
    promoOffer: '₹750 OFF',
    icons: 'deal-beach',
    promoCode: 'Use code SEASIDE',
    validTill: ' 31st March',
    isView: '3',
  },
  {
    title: 'Pick your seat',
    upto: 'Seats and meals on any flight',
    promoOffer: '25% OFF',
    icons: 'deal-seat',
    promoCode: 'Use code ADDON25',
    validTill: ' 30th June',
    isView: '3',
  },
];
