/** The progress until the next maintenance, in programs or in days. */
export interface CleaningCounter {
  /** Since the last care. */
  count: number;
  percentage: number;
  remaining: number;
  tot: number;
}

export type CounterName = `${string}${'Cleaning' | 'Counter' | 'Filter'}`;

/** The service decides which counters an appliance has. */
export interface ApplianceMaintenance {
  [name: CounterName]: CleaningCounter | undefined;
  /** The dishwasher tabs in stock, once somebody has counted them. */
  tabs?: number;
  lastCheckup: string | null;
  resultCode: string;
}

/** A valid counter, or undefined for any other value under this name. */
export function counterOf(maintenance: Partial<ApplianceMaintenance> | null | undefined, name: CounterName) {
  const counter = maintenance?.[name];
  return Number.isFinite(counter?.remaining) ? counter : undefined;
}

/** What is left until the next care, from 0 to 100. The service may leave out the total. */
export const percentageLeft = ({ remaining, tot = 100 }: { remaining: number; tot?: number }) =>
  tot > 0 ? Math.round(Math.min(Math.max(remaining / tot, 0), 1) * 100) : 0;

/** Whether any of the counters has run out. */
export const needsCare = (maintenance: Partial<ApplianceMaintenance> | null | undefined) =>
  Object.values(maintenance ?? {}).some((counter) => typeof counter === 'object' && counter?.remaining === 0);
