import { requestHeaders } from '#/platform/device';

type Headers = Readonly<Record<string, string>>;

export interface TokenAnswer {
  readonly data: { readonly token: string };
}

declare global {
  /** Called when no request was made for the length of the inactivity period. */
  var tokenExpiredCallBack: (() => void) | undefined;
}

async function checkStatus(answer: Response) {
  if (answer.ok) return answer;
  throw await answer.json();
}

const hasNoBody = (answer: Response) => answer.status === 204 || answer.status === 205;

async function parseJSON<T>(answer: Response): Promise<T> {
  return JSON.parse(hasNoBody(answer) ? 'null' : await answer.text());
}

/** The one way to the backend. Its operations are bound, so they can be handed on by name. */
class ClientApiClass {
  private headers: Headers = { 'Content-Type': 'application/json', ...requestHeaders };
  private sessiontimeOut?: ReturnType<typeof setTimeout>;
  private tokenAliveTime?: number;

  getHeaders = () => this.headers;

  setHeaders = (headers: Headers) => {
    this.headers = { ...this.headers, ...headers };
  };

  isDesktopContext = () => this.headers.os === 'desktop';

  makeCall = async <T>(method: string, address: string, body?: unknown, headers?: Headers) =>
    parseJSON<T>(await this.send(method, address, body, headers));

  makeCallText = async (method: string, address: string, body?: unknown, headers?: Headers) => {
    const answer = await this.send(method, address, body, headers);
    return hasNoBody(answer) ? null : answer.text();
  };

  get = <T>(address: string, body?: unknown, headers?: Headers) => this.makeCall<T>('GET', address, body, headers);

  getText = (address: string, body?: unknown, headers?: Headers) => this.makeCallText('GET', address, body, headers);

  post = <T>(address: string, body: unknown = {}, headers?: Headers) =>
    this.makeCall<T>('POST', address, body, headers);

  postText = (address: string, body: unknown = {}, headers?: Headers) =>
    this.makeCallText('POST', address, body, headers);

  put = <T>(address: string, body: unknown = {}, headers?: Headers) => this.makeCall<T>('PUT', address, body, headers);

  delete = <T>(address: string, body: unknown = {}, headers?: Headers) =>
    this.makeCall<T>('DELETE', address, body, headers);

  intitiateToken = <T extends TokenAnswer>(
    address: string,
    body: unknown = {},
    headers?: Headers,
    tokenAliveTime?: number,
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

  private async send(method: string, address: string, body?: unknown, headers?: Headers) {
    this.restartSessionTimer();
    return checkStatus(
      await fetch(address, { method, headers: { ...this.headers, ...headers }, body: JSON.stringify(body) }),
    );
  }

  private restartSessionTimer() {
    clearTimeout(this.sessiontimeOut);
    this.sessiontimeOut = setTimeout(() => globalThis.tokenExpiredCallBack?.(), this.tokenAliveTime);
  }
}

export const clientApi = new ClientApiClass();
