import type {
  ComparedService,
  FareLockMeta,
  MealCategoryConfig,
  MealSetting,
  MealsMetaInfo,
  MetaInfo,
  NameCorrectionTerms,
  TravelInsuranceMeta,
} from '#/types/config';
import { ifReadable, listOf, needed, or, type Reader, readableOf, record, withoutNulls } from './reading';

// A page reads whole settings: where a price or a limit is missing, the settings offer nothing.

const NEVER = Number.MAX_SAFE_INTEGER;

const AGE_PRICES = { below_60: needed<number>, below_70: needed<number> };

type Insurance = Required<TravelInsuranceMeta>;
type RoundTrip = Insurance['international']['insurancePrice']['roundTrip'];
type Slab = RoundTrip['slabs'][number];

const readSlabs = record<Pick<RoundTrip, 'slabs'>>({
  slabs: readableOf(record<Slab>({ ...AGE_PRICES, validity: needed })),
});

const readPrices = record<RoundTrip>({
  ...AGE_PRICES,
  extraDayBelow60: needed,
  extraDayBelow70: needed,
  slabs: needed,
});

/** Each trip has the prices of its slab: beside the slabs, none need be told. */
const readRoundTrip: Reader<RoundTrip> = (received) => {
  const known = readSlabs(received);
  return readPrices({ ...known.slabs[0], ...known });
};

const readInsurance = record<TravelInsuranceMeta>({
  domestic: ifReadable(record<Insurance['domestic']>({ insurancePrice: needed })),
  international: ifReadable(
    record<Insurance['international']>({
      insurancePrice: {
        onwardTrip: AGE_PRICES,
        roundTrip: readRoundTrip,
      },
    }),
  ),
});

type Known = Required<MetaInfo>;

const readKnown = record<MetaInfo>({
  fareLockMeta: or(
    undefined,
    record<FareLockMeta>({
      allowedProductClasses: [],
      unAllowedClassOfServices: [],
      supportedCurrency: [],
      farelockDaysDomestic: NEVER,
      farelockDaysInternational: NEVER,
    }),
  ),
  travelInsurance: or(undefined, readInsurance),
  convenienceFee: ifReadable(record<Known['convenienceFee']>({ upi: needed, domestic: needed, international: needed })),
  autoCheckIn: or(
    undefined,
    record<Known['autoCheckIn']>({
      msg: '',
      msgBefore12Hours: '',
      timeIntervalForMessageInHours: 0,
      inputErrorMsg: '',
      restrictedSsrs: [],
    }),
  ),
  checkinTripDetailsPage: or(
    undefined,
    record<Known['checkinTripDetailsPage']>({ placeHolders: { thankYouNote: '', yourTripDetails: '' } }),
  ),
  OkToBoardSectors: or(undefined, record({ destinationCodes: [], orginCodes: [] })),
  comparisonSearchFares: or(undefined, listOf(record<ComparedService>({ title: '', tick: [] }))),
  nameCorrection: ifReadable(
    record<NameCorrectionTerms>({
      title: '',
      description: { header: '', footer: '' },
      fee: { domestic: { INR: needed }, international: { INR: needed } },
    }),
  ),
});

export const readMetaSettings: Reader<MetaInfo> = (received) => readKnown(withoutNulls(received));

const TEXTS = { name: '', shortName: '', description: '', picture: '', vegMeal: '' };

const readKnownMeals = record<MealsMetaInfo>({
  meals: readableOf(record<MealCategoryConfig>({ id: needed, title: '', sortIndex: 0 })),
  mealsSetting: or(
    undefined,
    record({ meals: readableOf(record<MealSetting>({ ...TEXTS, code: needed, category: needed, sortIndex: 0 })) }),
  ),
});

export const readMealsSettings: Reader<MealsMetaInfo> = (received) => readKnownMeals(withoutNulls(received));
