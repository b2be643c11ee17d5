/*
 * Merges setting defaults and a model's own status into name and value pairs; the status comes
 * last and wins.
 */
import type { Model } from './Model';
import { readParameter } from './programTable';

/** The initial status of an appliance of this model. */
export function firstStatus({ settings, status }: Model, macAddress: string): Record<string, string> {
  const defaults = Object.entries(settings).flatMap(([name, note]) => {
    // A bare `?` has neither value, so its parameter is left out.
    const { fixedValue, defaultValue = fixedValue } = readParameter(note);
    return defaultValue === undefined ? [] : [[name, String(defaultValue)]];
  });
  const own = Object.entries(status).map(([name, value]) => [name, value === '$mac' ? macAddress : value]);
  return Object.fromEntries([...defaults, ...own]);
}
