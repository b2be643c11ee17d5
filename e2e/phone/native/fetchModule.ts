/*
 * Passes requests on to Node's `fetch` and keeps the answer in a response object. The request gets
 * that object when it's constructed and fills it in `start`, so until then its getters return
 * undefined.
 */
import { SharedObject } from './SharedObject';

interface Received {
  url: string;
  status: number;
  headers: [string, string][];
  text: string;
}

/** The native part of Expo's `fetch`. It can only reach the local cloud. */
export function fetchModule(cloud: string | undefined) {
  // Created for each phone, since the bundle modifies these classes.
  class NativeResponse extends SharedObject {
    received?: Received;

    get url() {
      return this.received?.url;
    }
    get status() {
      return this.received?.status;
    }
    get statusText() {
      return '';
    }
    get _rawHeaders() {
      return this.received?.headers;
    }
    async text() {
      return this.received?.text;
    }
  }

  class NativeRequest {
    private readonly response: NativeResponse;

    constructor(response: NativeResponse) {
      this.response = response;
    }
    async start(url: string, { method, headers }: RequestInit, body: Uint8Array | null) {
      // Compares the beginning of the URL, and without a cloud refuses everything.
      if (!cloud || !url.startsWith(cloud)) throw new Error(`No network for ${url}`);
      const answer = await fetch(url, { method, headers, body: body && Buffer.from(body) });
      // The body is read to its end first, so status, headers and text become available together.
      this.response.received = { url, status: answer.status, headers: [...answer.headers], text: await answer.text() };
    }
    cancel() {}
  }

  return { NativeRequest, NativeResponse };
}
