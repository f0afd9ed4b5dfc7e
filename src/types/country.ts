export interface CountryInfo {
  readonly name: string;
  /** ISO 3166-1, two letters. */
  readonly code: string;
  /** With its plus sign. */
  readonly dial_code: string;
  readonly flag: string;
  /** What a mobile number of the country looks like. */
  readonly regex?: string;
}
