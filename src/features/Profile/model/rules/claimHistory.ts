/*
 * Groups claimed PNRs by the month they were created in, the latest month first.
 */
import type { ClaimedPnrRecord } from '#/types/club';
import { dateUtils } from '#/utils/dateUtils';

interface Month {
  /** "March 2024" */
  readonly name: string;
  readonly claims: readonly ClaimedPnrRecord[];
}

const monthOf = ({ CreatedDate }: ClaimedPnrRecord) => dateUtils.format(CreatedDate, 'MMMM YYYY');

/** Newest first. */
export function claimsByMonth(claims: readonly ClaimedPnrRecord[]): readonly Month[] {
  const newestFirst = [...claims].sort((one, other) => Date.parse(other.CreatedDate) - Date.parse(one.CreatedDate));
  // A Set keeps the order of first insertion, so the months come out in the order of the sorted
  // claims.
  const names = [...new Set(newestFirst.map(monthOf))];
  return names.map((name) => ({ name, claims: newestFirst.filter((claim) => monthOf(claim) === name) }));
}
