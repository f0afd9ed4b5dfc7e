interface TermsBlock {
  readonly heading: string;
  readonly items: readonly string[];
}

interface Prize {
  readonly heading: string;
  /** What the winner gets, in a sentence. */
  readonly prize: string;
  readonly minimumSpend?: number;
  readonly kind?: 'tarlaMax' | 'hotel';
}

const prizes: readonly Prize[] = [
  {
    heading: 'Free Flight Voucher',
    prize: 'a free flight voucher for a base fare of INR 3000',
    minimumSpend: 7500,
  },
  {
    heading: 'Flight discount voucher (250/-)',
    prize: 'a flight discount voucher worth INR 250',
    minimumSpend: 3000,
  },
  {
    heading: 'Flight discount voucher (500/-)',
    prize: 'a flight discount voucher worth INR 500',
    minimumSpend: 5000,
  },
  { heading: 'Meal Voucher (150/-)', prize: 'a meal voucher worth INR 150' },
  { heading: 'Preferred Seat Voucher (150/-)', prize: 'a preferred seat voucher worth INR 150' },
  { heading: 'TarlaMax Voucher (500/-)', prize: 'a TarlaMax voucher worth INR 500', kind: 'tarlaMax' },
  { heading: 'Prevo Voucher (200/-)', prize: 'a Prevo voucher worth INR 200' },
  { heading: 'TarlaMax Upgrade Voucher (400/-)', prize: 'a TarlaMax upgrade voucher worth INR 400', kind: 'tarlaMax' },
  { heading: 'Tarla Vacation Voucher (1000/-)', prize: 'a Tarla Vacation voucher worth INR 1000', kind: 'hotel' },
  { heading: 'TarlaMax Upgrade Voucher (600/-)', prize: 'a TarlaMax upgrade voucher worth INR 600', kind: 'tarlaMax' },
  { heading: 'Prevo Voucher (300/-)', prize: 'a Prevo voucher worth INR 300' },
];

const prizeItems = ({ prize, minimumSpend, kind }: Prize, webSite: string) => [
  `The winner gets ${prize}.`,
  'The voucher is sent within 60 minutes to the e-mail address that the winner has registered in SPIN 2 WIN.',
  ...(minimumSpend ? [`It can be redeemed for a booking of at least INR ${minimumSpend}.`] : []),
  'It cannot be transferred, refunded or exchanged for cash, nor joined with other offers.',
  'It can be used once. A balance that is left after partial use is forfeited.',
  kind === 'hotel'
    ? 'It can be redeemed only for hotel bookings of at least 2 nights on the website of Velora.'
    : `It is valid only for bookings made on the website of Velora, and can be redeemed only there: ${webSite}`,
  'Only the passenger in whose name the voucher was issued can redeem it.',
  'The booking must be made within 24 hours after the voucher was issued.',
  'It cannot be combined with any other offer or voucher, nor used for group bookings.',
  'Only one voucher can be used for a booking.',
  'It is valid on domestic and international flight bookings.',
  'Velora may cancel a voucher when misuse is found.',
  ...(kind === 'tarlaMax'
    ? [
        'It can be redeemed against TarlaMax seats only, not against the TarlaMax fare.',
        'The voucher is forfeited when the booking made with it is cancelled.',
      ]
    : []),
];

const general: TermsBlock = {
  heading: 'General Terms and Conditions:',
  items: [
    'Velora may change these terms, and withdraw or cancel the offer, at any time without notice.',
    'On misuse or abuse by customers or travel agents, Velora may deny the offer or cancel the bookings concerned.',
    'The liability of Velora for any valid claim is limited to the amount that was paid for the offer.',
    'Claims about mobile wallets go to the company of the wallet. Velora does not entertain them.',
    'Claims about cards and net banking go to the bank of the customer. Velora does not entertain them.',
    'Whoever takes the offer accepts its terms and conditions.',
    'The other terms of Velora apply as well, among them the terms of carriage on its website.',
    'Disputes fall under the exclusive jurisdiction of the courts at New Delhi, India.',
  ],
};

/** Of every prize that the wheel can give, whichever it shows today. */
export const termsOf = (webSite: string): readonly TermsBlock[] => [
  ...prizes.map((prize) => ({
    heading: `${prize.heading} Terms and Conditions:`,
    items: prizeItems(prize, webSite),
  })),
  general,
];
