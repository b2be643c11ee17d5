import type { Assets } from '@/services/configuration/model/Configuration';

/**
 * The entry of the picture catalogue with a dotted key, such as "WM.PREMIUM_PROGRAMS"; undefined when there is none.
 */
export function getAssetByKey(key: string | undefined, assets: Assets | undefined): Assets | undefined {
  const step = (entry: Assets | undefined, name: string) =>
    entry && Object.hasOwn(entry, name) ? (entry[name] as Assets) || undefined : undefined;
  return key ? key.split('.').reduce(step, assets) : undefined;
}
