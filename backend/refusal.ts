import type { ErrorRecord } from '#/types/errorRecord';

/** Ends a request with the error record that the app reads. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly statusText: string,
    message?: string,
  ) {
    super(message);
  }

  answer() {
    const { status, statusText, message } = this;
    const record: ErrorRecord = { status, statusText, ...(message && { message }) };
    return new Response(JSON.stringify(record), { status, headers: { 'Content-Type': 'application/json' } });
  }
}
