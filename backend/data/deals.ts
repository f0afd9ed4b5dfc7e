/**
 * The cards under "Irresistible Deals"; `isView` is "1" for the desktop, "2" for phones, "3" for both. Each icon is a
 * file of that name in `pictures/`.
 */
export const deals = [
  {
    title: 'Pay with an HDFC credit card',
    upto: 'For each traveller',
    promoOffer: '₹500 OFF',
    icons: 'deal-card',
    promoCode: 'Use code HDFC500',
    validTill: ' 31st December',
    isView: '3',
  },
  {
    title: 'Weekend by the sea',
    upto: 'For each traveller, on any flight',
    promoOffer: '₹300 OFF',
    icons: 'deal-beach',
    promoCode: 'Use code FLYNOW',
    validTill: ' 31st March',
    isView: '3',
  },
  {
    title: 'Extra legroom with TarlaMax',
    upto: 'For each traveller',
    promoOffer: '₹300 OFF',
    icons: 'deal-seat',
    promoCode: 'Use code TMAX30',
    validTill: ' 30th June',
    isView: '3',
  },
];
