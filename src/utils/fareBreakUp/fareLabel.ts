import type { Journey } from '#/types/booking';
import { FLEX_CLASSES, GOVT_CLASS, LTC_CLASSES } from '#/utils/booking/productClasses';

/** The first line that names the class of a governing fare counts. */
const LABELS: readonly (readonly [productClasses: readonly string[], label: string])[] = [
  [['CE', 'EC'], '(Strategic Corp Fare)'],
  [['HR', 'RH'], '(Holiday Fare)'],
  [['SA', 'AS'], '(SME Fare)'],
  [['DD'], '(Special Fare)'],
  [['MF', 'FM'], '(Marine Fare)'],
  [['CP', 'PC'], '(Corporate Fare)'],
  [['HB', 'BH'], '(HandBaggage Fare)'],
  [['MC', 'CM'], '(Corp.TarlaMax Fare)'],
  [['TC', 'CS'], '(TarlaMax Fare)'],
  [FLEX_CLASSES, '(TarlaFlex Fare)'],
  [[GOVT_CLASS], '(Govt. Emp. Fare)'],
  [LTC_CLASSES, '(LTC Fare)'],
  [['BC'], '(Business Class Fare)'],
];

export function getFareLabel({ segments }: Journey) {
  const governing = segments
    .flatMap(({ fares }) => fares)
    .filter(({ isGoverning }) => isGoverning)
    .map(({ productClass }) => productClass);
  return LABELS.find(([classes]) => classes.some((one) => governing.includes(one)))?.[1] ?? '(TarlaSaver Fare)';
}
