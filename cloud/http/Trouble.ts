import { setTimeout as wait } from 'node:timers/promises';
import type { Area, Reply } from './httpServer';

/** A simulated fault for the next requests. */
export interface Fault {
  /** How many requests; 1 unless told otherwise. */
  times?: number;
  /** Only requests whose path contains this text. */
  path?: string;
  /** Only requests that change something, none that the app reads by itself. */
  isChange?: true;
  delayMs?: number;
  /** Replaces the response. */
  status?: number;
  /** "html": responds with an HTML page; "cut": with half of the response; "none": never responds. */
  answer?: 'html' | 'cut' | 'none';
}

const page = '<!doctype html><html><body><h1>Service temporarily unavailable</h1></body></html>';

const spoil = ({ status, body }: Reply, answer: Fault['answer']): Reply | undefined => {
  if (answer === 'none') return undefined;
  if (answer === 'html') return { status, body: page, contentType: 'text/html' };
  const text = JSON.stringify(body);
  return { status, body: text.slice(0, text.length / 2), contentType: 'application/json' };
};

/** Simulates network faults on demand, for tests. */
export class Trouble {
  private faults: Fault[] = [];

  expect(fault: Fault) {
    this.faults.push({ times: 1, ...fault });
  }

  clear() {
    this.faults = [];
  }

  /** Wraps an area, so that the pending faults apply to its requests. */
  around =
    (area: Area): Area =>
    async (request) => {
      const fault = this.faults.find(
        ({ path = '', isChange }) => request.address.includes(path) && !(isChange && request.method === 'GET'),
      );
      if (!fault) return area(request);
      if (--fault.times! <= 0) this.faults.splice(this.faults.indexOf(fault), 1);
      if (fault.delayMs) await wait(fault.delayMs);
      if (fault.status)
        return { status: fault.status, body: fault.answer === 'html' ? page : { message: 'Refused on demand' } };
      const reply = await area(request);
      return reply && fault.answer ? spoil(reply, fault.answer) : reply;
    };
}
