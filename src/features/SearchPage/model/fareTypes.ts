import { FARE_TYPES } from '#/utils/booking/fareTypes';

type FareTypeId = (typeof FARE_TYPES)[number]['id'];

interface FareTypeTexts {
  readonly subTitle: string;
  readonly internationalSubtitle?: string;
  /** On days on which the fare comes without its meal. */
  readonly subTitleWithMealDisabled?: string;
  readonly internationalSubtitleWithMealDisabled?: string;
  /** Wins over the title. */
  readonly mobTitle?: string;
}

export interface FareType extends FareTypeTexts {
  readonly id: FareTypeId;
  readonly title: string;
  /** The product classes that count as this fare. */
  readonly productClass: readonly string[];
}

const texts: Readonly<Record<FareTypeId, FareTypeTexts>> = {
  tarlasaver: { subTitle: 'Free Check-in Baggage' },
  tarlaflex: { subTitle: 'Free and unlimited change of dates, a sandwich and a preferred seat' },
  tarlamax: {
    subTitle: 'Priority Privileges, Complimentary Meal and Beverage',
    internationalSubtitle: 'Free Meals with \nAlcoholic / Non-Alcoholic Beverage, Priority Privileges & More',
    subTitleWithMealDisabled: 'Priority check-in, Priority boarding, Priority baggage delivery',
    internationalSubtitleWithMealDisabled: 'Priority Privileges & More',
  },
  ltcprice: { subTitle: '' },
  govtprice: {
    mobTitle: 'Government Employee Fare',
    subTitle:
      'Free meal, preferred seat, ₹500 change/cancellation fee, zero convenience fee, and up to 50% off TarlaMax & Prevo.',
  },
};

/** In the order in which every journey offers them. */
export const fareTypes: readonly FareType[] = FARE_TYPES.map((type) => ({ ...type, ...texts[type.id] }));
