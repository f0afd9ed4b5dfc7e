/** What the backend sends with a status outside 200 to 299. */
export interface ErrorRecord {
  readonly status: number;
  readonly statusText: string;
  readonly message?: string;
}
