import type { WarrantyEntry } from '@/services/configuration/model/Configuration';

/** A setting lists its values as "WM|WD|DW". */
export const isListedIn = (list: unknown, value: string | undefined) =>
  typeof list === 'string' && !!value && list.toUpperCase().split('|').includes(value.toUpperCase());

type WarrantyConfig = Readonly<Record<string, readonly WarrantyEntry[] | undefined>> | undefined;

/** The provider's warranty offer in this country. An entry without types or brands applies to all of them. */
export const warrantyFor = (
  type: string | undefined,
  country: string,
  config: WarrantyConfig,
  brand: string | undefined,
) =>
  Object.values(config ?? {})
    .flatMap((entries) => entries ?? [])
    .find(
      (entry) =>
        isListedIn(entry.SK.split('#')[1], country) &&
        (!entry.applianceType || isListedIn(entry.applianceType, type)) &&
        (!entry.brand || isListedIn(entry.brand, brand)),
    );

export const isExtraWarrantyEligible = (
  applianceType: string | undefined,
  isFirstEnrollment: boolean,
  country: string,
  warrantyConfig: WarrantyConfig,
  brand: string | undefined,
) => isFirstEnrollment && !!warrantyFor(applianceType, country, warrantyConfig, brand);
