import { HttpFailure } from './HttpFailure';
import type { Answer, Headers, HttpMethod, QueryParams } from './model/endpoint';
import { FileUpload } from './model/FileUpload';
import { inMakersWords, inOurWords } from './model/makerWords';
import { unlessSilent } from './unlessSilent';

export interface Exchange {
  method: HttpMethod;
  baseURL: string;
  url: string;
  headers?: Headers | null;
  data?: unknown;
  params?: QueryParams | null;
  timeout: number;
}

const isEmptyObject = (data: unknown) =>
  typeof data === 'object' && data !== null && !Array.isArray(data) && Object.keys(data).length === 0;

/** GET never has a body. An empty object counts as no body, but an empty array is sent. */
export function bodyOf(method: HttpMethod, data: unknown): string | undefined {
  if (method === 'GET' || data == null || isEmptyObject(data)) return undefined;
  return typeof data === 'string' ? data : inMakersWords(JSON.stringify(data));
}

/** A serialised body is JSON, also where the client names no content type. */
function headersOf(headers: Headers | null | undefined, data: unknown, body: string | undefined): Headers {
  const isTyped = Object.keys(headers ?? {}).some((name) => name.toLowerCase() === 'content-type');
  return { ...(body !== undefined && body !== data && !isTyped && { 'Content-Type': 'application/json' }), ...headers };
}

/** In the maker's words, also those of a JSON text. */
const inQuery = (text: string) => encodeURIComponent(inMakersWords(`"${text}"`).slice(1, -1));

export function joinAddress(baseURL: string, url: string, params?: QueryParams | null): string {
  const address = url ? `${baseURL.replace(/\/+$/, '')}/${url.replace(/^\/+/, '')}` : baseURL;
  const query = Object.entries(params ?? {})
    .filter(([, value]) => value != null)
    .map(([name, value]) => `${inQuery(name)}=${inQuery(String(value))}`)
    .join('&');
  return query ? `${address}${address.includes('?') ? '&' : '?'}${query}` : address;
}

function parseBody(text: string, ok: boolean): unknown {
  if (!text) return null;
  try {
    return JSON.parse(inOurWords(text)) as unknown;
  } catch {
    // For an error status the body doesn't matter.
    if (!ok) return null;
    // With status 2xx, an HTML page from a proxy or a truncated response is an error. Anything else is plain text.
    if (/^\s*[<{["]/.test(text)) throw new HttpFailure('The answer is not readable', { isUnreadable: true });
    return text;
  }
}

/** A status outside 200 to 299 throws an error that contains the response. */
function answerOf(status: number, text: string): Answer<unknown> {
  const ok = status >= 200 && status < 300;
  const answer = { status, data: parseBody(text, ok) };
  if (!ok) throw new HttpFailure(`Request failed with status code ${status}`, { response: answer, text });
  return answer;
}

async function upload({ method, baseURL, url, headers, params }: Exchange, { file }: FileUpload) {
  const { FileSystemService } = await import('@/app/frame/files/FileSystemService');
  const { path, fieldName, mimeType, fields = {}, onProgress } = file;
  const given = Object.entries(fields).filter((field): field is [string, string] => Boolean(field[1]));
  const address = joinAddress(baseURL, url, params);
  const options = {
    headers: headers ?? {},
    httpMethod: method as 'POST',
    fieldName,
    mimeType,
    parameters: Object.fromEntries(given),
  };
  const { status, body } = await unlessSilent(
    (hear, signal) => FileSystemService.getInstance().uploadMultipartAsync(address, path, { ...options, signal }, hear),
    onProgress,
  );
  return answerOf(status, body);
}

/** Sends one request and parses its response. */
export async function exchange(request: Exchange): Promise<Answer<unknown>> {
  const { method, baseURL, url, headers, data, params, timeout } = request;
  if (data instanceof FileUpload) return upload(request, data);
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), timeout);
  const body = bodyOf(method, data);
  let response: Response | undefined;
  try {
    response = await fetch(joinAddress(baseURL, url, params), {
      method,
      headers: headersOf(headers, data, body),
      body,
      signal: controller.signal,
    });
    return answerOf(response.status, await response.text());
  } catch (error) {
    if (error instanceof HttpFailure) throw error;
    if (controller.signal.aborted) throw new HttpFailure(`timeout of ${timeout}ms exceeded`, { aborted: true });
    throw new HttpFailure('Network Error', { isUnreadable: response?.ok });
  } finally {
    clearTimeout(timer);
  }
}
