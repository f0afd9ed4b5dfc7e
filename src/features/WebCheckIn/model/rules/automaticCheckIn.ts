import type { MetaInfo } from '#/types/config';
import { defaultMetaInfo } from '#/utils/config/defaultMetaInfo';
import { dateUtils } from '#/utils/dateUtils';

const HOURS_BEFORE_DEPARTURE = 12;

const ownTexts = defaultMetaInfo.checkedInSucessInfo;

/** When the boarding passes will come whose seats the airline chooses. */
export function getMessageBasedOnHoursComparison(
  departure: Date,
  settings: Partial<NonNullable<MetaInfo['checkedInSucessInfo']>> = {},
  now = new Date(),
) {
  const { messageDescription, messageDescriptionOfLessThen12H } = { ...ownTexts, ...settings };
  const hours = settings.timeIntervalForMessageInHours || HOURS_BEFORE_DEPARTURE;
  const minutes = dateUtils.differenceInMinutes(departure, now);
  return hours * 60 < minutes ? messageDescription : messageDescriptionOfLessThen12H;
}
