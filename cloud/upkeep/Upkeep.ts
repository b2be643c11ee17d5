import type { ApplianceMaintenance } from '@/appliances/maintenance/model/ApplianceMaintenance';
import { unitOfProgram } from '@/appliances/model/laundryUnits';
import { plans, type Plan } from './plans';

interface Counter extends Plan {
  count: number;
}

/** The counters of one appliance. */
export class Upkeep {
  tabs?: number;
  lastCheckup: string | null = null;
  private readonly counters: Map<string, Counter>;

  constructor(type: string) {
    this.counters = new Map(Object.entries(plans[type] ?? {}).map(([name, plan]) => [name, { ...plan, count: 0 }]));
  }

  /** Sets the counters of a used appliance: each share is how much of a counter's interval has passed. */
  wear(shares: readonly number[]) {
    for (const [place, counter] of [...this.counters.values()].entries())
      counter.count = Math.floor(counter.tot * (shares[place] ?? 0));
  }

  has(name: string) {
    return this.counters.has(name);
  }

  /** Sets a counter. Returns its name if it has run out with that, else an empty list. */
  set(name: string, count: number): string[] {
    const counter = this.counters.get(name);
    if (!counter) return [];
    const runsOut = counter.count < counter.tot && count >= counter.tot;
    counter.count = count;
    return runsOut ? [name] : [];
  }

  /** Counts a finished program. Returns the names of the counters that have run out with it. */
  countProgram(programName: string): string[] {
    const own = [...this.counters].filter(
      ([, { per, unit }]) => per === 'program' && (!unit || unit === unitOfProgram(programName)),
    );
    const done = own.find(([, { doneBy }]) => doneBy?.test(programName));
    if (done) return this.set(done[0], 0);
    if (this.tabs) this.tabs -= 1;
    return own.flatMap(([name, { count }]) => this.set(name, count + 1));
  }

  /** Counts a day. Returns the names of the counters that have run out with it. */
  countDay(): string[] {
    return [...this.counters].flatMap(([name, { per, count }]) => (per === 'day' ? this.set(name, count + 1) : []));
  }

  answer(askedUnit?: string): ApplianceMaintenance {
    const counters = [...this.counters]
      .filter(([, { unit }]) => !unit || !askedUnit || unit === askedUnit)
      .map(([name, { count, tot }]) => {
        const remaining = Math.max(tot - count, 0);
        return [name, { count, tot, remaining, percentage: Math.round((100 * remaining) / tot) }];
      });
    return { ...Object.fromEntries(counters), tabs: this.tabs, lastCheckup: this.lastCheckup, resultCode: '0' };
  }
}
