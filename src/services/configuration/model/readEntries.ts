import type { ConfigEntry, DoseLevels, SupportAddress, SupportByEmail, WarrantyEntry } from './Configuration';
import { SupportByEmailType } from './configEnums';

const named = (entries: readonly ConfigEntry[], name: string) =>
  entries.find(({ id, key }) => id === name || key === name);

/** The levels that each series offers: an entry joins the levels' names by "_" and the series by "|". */
export function mapPayloadToStore(entries: readonly ConfigEntry[]): DoseLevels {
  return Object.fromEntries(
    entries.flatMap(({ id = '', value }) => (value?.split('|') ?? []).map((series) => [series, id.split('_')])),
  );
}

/** A list, or a record of entries. */
export function quickPairFlags(payload: readonly ConfigEntry[] | Record<string, ConfigEntry>) {
  const isOn = (system: string) => Number(named(Object.values(payload), system)?.value) === 1;
  return { android: isOn('android'), ios: isOn('ios') };
}

export const warrantyEnrollmentData = (entries: readonly ConfigEntry[]) => ({
  applianceType: named(entries, 'applianceType')?.value ?? '',
  country: named(entries, 'country')?.value ?? '',
});

/** The provider is the third part of an entry's `SK`. */
export function groupByWarrantyProvider(entries: readonly WarrantyEntry[]): Record<string, WarrantyEntry[]> {
  const groups: Record<string, WarrantyEntry[]> = {};
  for (const entry of entries) (groups[entry.SK.split('#')[2] ?? ''] ??= []).push(entry);
  return groups;
}

const isOn = (value = '') => Boolean(Number.parseInt(value, 10));

/** The entries of a support case end in "Mail" (the address) or "Render" (whether it's offered). */
export function supportByEmailOf(entries: readonly ConfigEntry[]): SupportByEmail {
  const settings: Record<string, SupportAddress | boolean> = {};
  for (const { id, key = '', value } of entries) {
    const name = id || key;
    const supportCase = name.replace('Mail', '').replace('Render', '');
    const known = settings[supportCase] as SupportAddress | undefined;
    if (supportCase === SupportByEmailType.SUPPORT_APPLIANCE_OFFLINE) settings[supportCase] = isOn(value);
    else
      settings[supportCase] = {
        ...known,
        ...(name.includes('Render') ? { renderMail: isOn(value) } : { mail: value }),
      };
  }
  return settings;
}

interface ContentItem {
  contentFields?: readonly { name: string; contentFieldValue?: { data?: string } }[];
}

/** The address of the shop's page, from the first item of the contents. */
export const getPurchaseLink = (items: readonly ContentItem[] | undefined): string | null =>
  items?.[0]?.contentFields?.find(({ name }) => name === 'eCommerceLink')?.contentFieldValue?.data ?? null;
