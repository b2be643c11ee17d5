/*
 * Knows where a person's energy records are kept and reads them as typed lists. Provider names may
 * arrive spelled differently, so they are first matched to the spelling in the table of
 * categories. That spelling goes into the addresses, so one provider doesn't end up with several
 * records.
 */
import { EnergyProviderCategory, isProvider } from '@/services/configuration/model/configEnums';
import type { SmartGridOptions } from '@/services/configuration/model/Configuration';
import type { InverterPreset, RuleEngineRecord } from '@/services/model/records/scenarios';
import type { Person } from '../accounts/Person';

/** Addresses of a person's records. Presets and rules have one record per appliance. */
export const PROVIDERS = 'energy/providers';
export const OPTIONS = 'energy/options';
export const PRESETS = 'energy/presets';
export const RULES = 'energy/rules';

const { SMARTSOLAR, SMARTTARIFF, SMARTTARIFFPLUS } = EnergyProviderCategory;

/** As the service spells them. */
const categories: Readonly<Record<string, EnergyProviderCategory>> = {
  Edison: SMARTSOLAR,
  EDF: SMARTSOLAR,
  Veltrano: SMARTSOLAR,
  Octopus: SMARTTARIFF,
  Ostrom: SMARTTARIFF,
  Tate: SMARTTARIFF,
  Iberdrola: SMARTTARIFFPLUS,
};
/**
 * Gives the table's own spelling, or undefined for a provider that isn't in it.
 */
const spelled = (provider = '') => Object.keys(categories).find((name) => isProvider(provider, name));
/**
 * An unknown provider has no category, so callers must expect undefined.
 */
export const categoryOf = (provider: string | undefined) => categories[spelled(provider) ?? ''];

export const providersOf = ({ records }: Person) => records.list(PROVIDERS) as { name: string; category: string }[];
/** An appliance's options with one of the providers, each of which knows only its own. */
export const optionsAddress = ({ macAddress, provider }: Pick<SmartGridOptions, 'macAddress' | 'provider'>) =>
  `${OPTIONS}/${macAddress} ${spelled(provider)}`;
/**
 * The cast checks nothing at run time: the type holds only if whoever writes these records keeps
 * to it.
 */
export const optionsOf = ({ records }: Person) => records.list(OPTIONS) as SmartGridOptions[];
export const presetsOf = ({ records }: Person) => records.list(PRESETS) as InverterPreset[];
export const rulesOf = ({ records }: Person) => records.list(RULES) as RuleEngineRecord[];

/**
 * Linking the same provider again replaces its record instead of adding a second one.
 */
export const link = ({ records }: Person, name: string) =>
  records.replace(`${PROVIDERS}/${spelled(name)}`, { name: spelled(name), category: categoryOf(name)?.toLowerCase() });
