import { requestHeaders } from '#/platform/device';
import { lastRequest } from '#/platform/lastRequest';
import type { ErrorRecord } from '#/types/errorRecord';
import { isRefusal } from './errorItem';

type Headers = Readonly<Record<string, string>>;
type Call = [method: string, address: string, body?: unknown, headers?: Headers, limit?: number];

export interface TokenAnswer {
  readonly data: { readonly token: string };
}

declare global {
  /** Called every second once no request was made for the length of the inactivity period, with the end of that. */
  var tokenExpiredCallBack: ((end: number) => void) | undefined;
}

/** Timers stand still while the device sleeps, its clock doesn't: so that is looked at this often. */
const CLOCK_CHECK = 1000;

/** How long a request may take, to the end of its answer. */
const LIMIT = 30_000;
/** For a request that moves money, because a bank stands behind it. */
export const MONEY_LIMIT = 90_000;

/** A request that takes too long fails like one without a connection, even where the platform can't end it. */
export async function withinLimit<T>(request: (signal: AbortSignal) => Promise<T>, limit = LIMIT) {
  const controller = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      reject(new Error(`No answer within ${limit / 1000} seconds`));
      controller.abort();
    }, limit);
  });
  try {
    return await Promise.race([request(controller.signal), end]);
  } finally {
    clearTimeout(timer);
  }
}

const hasNoBody = (answer: Response) => answer.status === 204 || answer.status === 205;

const parseJSON = async <T>(answer: Response): Promise<T> =>
  JSON.parse(hasNoBody(answer) ? 'null' : await answer.text());

/** Where a network has a log-in page of its own, that page answers in place of the backend. */
async function parseText(answer: Response) {
  const text = hasNoBody(answer) ? null : await answer.text();
  if (text && /^\s*<(!doctype|html)/i.test(text)) throw new Error('A web page has answered');
  return text;
}

/** The one way to the backend. Its operations are bound, so they can be handed on by name. */
class ClientApiClass {
  private headers: Headers = { 'Content-Type': 'application/json', ...requestHeaders };
  /** Hear of each refusal beside the request's own caller, unless a newer session has taken over since. */
  readonly refusalListeners = new Set<(refusal: Partial<ErrorRecord> | null) => void>();
  /** Hears when an address answers that could not the last time. */
  onRecovery?: () => void;
  private readonly unanswered = new Set<string>();
  private sessionTimer?: ReturnType<typeof setInterval>;
  private tokenAliveTime = Number.POSITIVE_INFINITY;

  getHeaders = () => this.headers;

  setHeaders = (headers: Headers) => {
    this.headers = { ...this.headers, ...headers };
  };

  isDesktopContext = () => this.headers.os === 'desktop';

  makeCall = <T>(...call: Call) => this.carryOut(parseJSON<T>, ...call);

  makeCallText = (...call: Call) => this.carryOut(parseText, ...call);

  get = <T>(address: string, body?: unknown, headers?: Headers, limit?: number) =>
    this.makeCall<T>('GET', address, body, headers, limit);

  getText = (address: string, body?: unknown, headers?: Headers, limit?: number) =>
    this.makeCallText('GET', address, body, headers, limit);

  post = <T>(address: string, body: unknown = {}, headers?: Headers, limit?: number) =>
    this.makeCall<T>('POST', address, body, headers, limit);

  postText = (address: string, body: unknown = {}, headers?: Headers, limit?: number) =>
    this.makeCallText('POST', address, body, headers, limit);

  put = <T>(address: string, body: unknown = {}, headers?: Headers, limit?: number) =>
    this.makeCall<T>('PUT', address, body, headers, limit);

  delete = <T>(address: string, body: unknown = {}, headers?: Headers, limit?: number) =>
    this.makeCall<T>('DELETE', address, body, headers, limit);

  intitiateToken = <T extends TokenAnswer>(
    address: string,
    body: unknown = {},
    headers?: Headers,
    tokenAliveTime = Number.POSITIVE_INFINITY,
  ) => {
    this.tokenAliveTime = tokenAliveTime;
    return this.makeTokenRelatedCall<T>(address, body, headers, 'POST');
  };

  logoutUserAndSetNewToken = <T extends TokenAnswer>(address: string, body: unknown = {}, headers?: Headers) =>
    this.makeTokenRelatedCall<T>(address, body, headers, 'DELETE');

  private async makeTokenRelatedCall<T extends TokenAnswer>(
    address: string,
    body: unknown,
    headers: Headers | undefined,
    method: string,
  ) {
    const answer = await this.makeCall<T>(method, address, body, headers);
    this.setHeaders({ Authorization: answer.data.token });
    return answer;
  }

  private async carryOut<T>(read: (answer: Response) => Promise<T>, ...[method, address, body, headers, limit]: Call) {
    const [path = ''] = address.split('?'); // some queries name the time
    try {
      const answer = await withinLimit(
        async (signal) => read(await this.send(signal, method, address, body, headers)),
        limit,
      );
      if (this.unanswered.delete(path)) this.onRecovery?.();
      return answer;
    } catch (failure) {
      if (!isRefusal(failure)) this.unanswered.add(path);
      throw failure;
    }
  }

  private async send(signal: AbortSignal, method: string, address: string, body?: unknown, headers?: Headers) {
    this.restartSessionTimer();
    const { Authorization } = this.headers;
    const answer = await fetch(address, {
      method,
      headers: { ...this.headers, ...headers },
      body: JSON.stringify(body),
      signal,
    });
    if (answer.ok) return answer;
    const refusal = await answer.json();
    if (Authorization === this.headers.Authorization) for (const hear of this.refusalListeners) hear(refusal);
    throw refusal;
  }

  private restartSessionTimer() {
    clearInterval(this.sessionTimer);
    lastRequest.note();
    this.sessionTimer = setInterval(() => {
      const end = lastRequest.time() + this.tokenAliveTime;
      if (Date.now() >= end) globalThis.tokenExpiredCallBack?.(end);
    }, CLOCK_CHECK);
  }
}

export const clientApi = new ClientApiClass();
