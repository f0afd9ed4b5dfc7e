/** The passengers chosen for check-in on one journey; a list of them is in journey order. */
export interface CheckinSelection {
  readonly journeyKey: string;
  readonly segments: readonly { readonly segmentKey: string; readonly passengers: readonly string[] }[];
}
