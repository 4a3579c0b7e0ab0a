import { activeEnvironmentConfig } from 'packages/config';
import { googleDrive } from 'packages/platform/googleDrive';

export type LoggedRequest = {
  id: number;
  method: string;
  url: string;
  startedAt: Date;
  requestHeaders: string;
  requestBody: string;
  /** Absent until the answer is there; 0 when none came. */
  status?: number;
  durationMs?: number;
  responseHeaders: string;
  responseBody: string;
};

const MOST = 500;
/** Photos travel as text too, and a long test run would fill the phone's memory with them. */
const LONGEST = 100_000;

let requests: readonly LoggedRequest[] = [];
const listeners = new Set<() => void>();

function update(next: readonly LoggedRequest[]): void {
  requests = next;
  for (const listener of listeners) listener();
}

/** The requests since the app has started, the latest first. Kept in memory only: tokens and PINs are among them. */
export const networkLog = {
  get: () => requests,
  clear: () => update([]),
  subscribe(listener: () => void): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

const asText = (body: unknown): string => {
  if (body === undefined || body === null) return '';
  return (typeof body === 'string' ? body : (JSON.stringify(body) ?? '')).slice(0, LONGEST);
};

const answerOf = (request: XMLHttpRequest) =>
  asText(request.responseType === '' || request.responseType === 'text' ? request.responseText : request.response);

/**
 * Pages and pictures of the content service would push out what testers look for, and in the customer's Drive lies what
 * opens their wallet.
 */
const isLeftOut = (url: string) =>
  [
    activeEnvironmentConfig.DOVRA_CONTENT_BASE_URL,
    activeEnvironmentConfig.STRAPI_S3_BUCKET_BASE_URL,
    googleDrive.address,
  ].some((address) => address && url.startsWith(address));

/** Records all that the app's clients send from now on. */
export function startNetworkLogger(): void {
  const { open, send, setRequestHeader } = XMLHttpRequest.prototype;
  const sent = new WeakMap<XMLHttpRequest, LoggedRequest>();
  let count = 0;

  const change = (request: XMLHttpRequest, news: Partial<LoggedRequest>) => {
    const last = sent.get(request);
    if (!last) return;
    const next = { ...last, ...news };
    sent.set(request, next);
    if (requests.includes(last)) update(requests.map((other) => (other === last ? next : other)));
  };

  XMLHttpRequest.prototype.open = function (this: XMLHttpRequest, method: string, url: string | URL, ...rest) {
    const address = String(url);
    if (isLeftOut(address)) {
      sent.delete(this);
    } else {
      count += 1;
      sent.set(this, {
        id: count,
        method: method.toUpperCase(),
        url: address,
        startedAt: new Date(),
        requestHeaders: '',
        requestBody: '',
        responseHeaders: '',
        responseBody: '',
      });
    }
    return (open as (...parts: unknown[]) => void).call(this, method, url, ...rest);
  } as typeof open;

  XMLHttpRequest.prototype.setRequestHeader = function (name, value) {
    const headers = sent.get(this)?.requestHeaders ?? '';
    change(this, { requestHeaders: `${headers}${name}: ${value}\n` });
    return setRequestHeader.call(this, name, value);
  };

  XMLHttpRequest.prototype.send = function (body) {
    change(this, { requestBody: asText(body) });
    const request = sent.get(this);
    if (request) {
      update([request, ...requests].slice(0, MOST));
      this.addEventListener('loadend', () =>
        change(this, {
          status: this.status,
          durationMs: Date.now() - request.startedAt.getTime(),
          responseHeaders: this.getAllResponseHeaders() ?? '',
          responseBody: answerOf(this),
        }),
      );
    }
    return send.call(this, body);
  };
}
