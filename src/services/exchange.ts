import { HttpFailure } from './HttpFailure';
import type { Answer, Headers, HttpMethod, QueryParams } from './model/endpoint';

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

/** GET never has a body, and an empty record is none; an empty list is one. A form travels as it is. */
export function bodyOf(method: HttpMethod, data: unknown): string | FormData | undefined {
  if (data instanceof FormData) return data;
  if (method === 'GET' || data == null || isEmptyObject(data)) return undefined;
  return typeof data === 'string' ? data : JSON.stringify(data);
}

export function joinAddress(baseURL: string, url: string, params?: QueryParams | null): string {
  const address = url ? `${baseURL.replace(/\/+$/, '')}/${url.replace(/^\/+/, '')}` : baseURL;
  const query = Object.entries(params ?? {})
    .filter(([, value]) => value != null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');
  return query ? `${address}${address.includes('?') ? '&' : '?'}${query}` : address;
}

function parseBody(text: string, ok: boolean): unknown {
  if (!text) return null;
  try {
    return JSON.parse(text) as unknown;
  } catch {
    // A proxy's page of HTML or a cut answer is no answer; of a refusal only the status counts.
    if (ok) throw new HttpFailure('The answer is not readable');
    return null;
  }
}

/** Sends one request and reads its answer. A status outside 200 to 299 is a failure that carries the answer. */
export async function exchange({
  method,
  baseURL,
  url,
  headers,
  data,
  params,
  timeout,
}: Exchange): Promise<Answer<unknown>> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), timeout);
  try {
    const response = await fetch(joinAddress(baseURL, url, params), {
      method,
      headers: headers ?? {},
      body: bodyOf(method, data),
      signal: controller.signal,
    });
    const answer = { status: response.status, data: parseBody(await response.text(), response.ok) };
    if (!response.ok) throw new HttpFailure(`Request failed with status code ${response.status}`, { response: answer });
    return answer;
  } catch (error) {
    if (error instanceof HttpFailure) throw error;
    if (controller.signal.aborted) throw new HttpFailure(`timeout of ${timeout}ms exceeded`, { aborted: true });
    throw new HttpFailure('Network Error');
  } finally {
    clearTimeout(timer);
  }
}
