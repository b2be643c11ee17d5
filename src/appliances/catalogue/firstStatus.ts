import type { Model } from './Model';
import { readParameter } from './programTable';

/** What an appliance of the model reports before anybody has touched it. */
export function firstStatus({ settings, status }: Model, macAddress: string): Record<string, string> {
  const defaults = Object.entries(settings).flatMap(([name, note]) => {
    const { fixedValue, defaultValue = fixedValue } = readParameter(note);
    return defaultValue === undefined ? [] : [[name, String(defaultValue)]];
  });
  const own = Object.entries(status).map(([name, value]) => [name, value === '$mac' ? macAddress : value]);
  return Object.fromEntries([...defaults, ...own]);
}
