import { setTimeout as wait } from 'node:timers/promises';
import type { Area, Reply } from './httpServer';

/** What happens to the next requests. */
export interface Fault {
  /** How many requests; 1 unless told otherwise. */
  times?: number;
  /** Only requests whose path contains this text. */
  path?: string;
  delayMs?: number;
  /** In place of the answer. */
  status?: number;
  /** "html": a page in place of the answer; "cut": half of it; "none": no answer at all. */
  answer?: 'html' | 'cut' | 'none';
}

const page = '<!doctype html><html><body><h1>Service temporarily unavailable</h1></body></html>';

const spoil = ({ status, body }: Reply, answer: Fault['answer']): Reply | undefined => {
  if (answer === 'none') return undefined;
  if (answer === 'html') return { status, body: page, contentType: 'text/html' };
  const text = JSON.stringify(body);
  return { status, body: text.slice(0, text.length / 2), contentType: 'application/json' };
};

/** Lets requests go wrong on demand. */
export class Trouble {
  private faults: Fault[] = [];

  expect(fault: Fault) {
    this.faults.push({ times: 1, ...fault });
  }

  clear() {
    this.faults = [];
  }

  /** The same area, whose requests meet the faults that are expected. */
  around =
    (area: Area): Area =>
    async (request) => {
      const fault = this.faults.find(({ path = '' }) => request.address.includes(path));
      if (!fault) return area(request);
      if (--fault.times! <= 0) this.faults.splice(this.faults.indexOf(fault), 1);
      if (fault.delayMs) await wait(fault.delayMs);
      if (fault.status)
        return { status: fault.status, body: fault.answer === 'html' ? page : { message: 'Refused on demand' } };
      const reply = await area(request);
      return reply && fault.answer ? spoil(reply, fault.answer) : reply;
    };
}
