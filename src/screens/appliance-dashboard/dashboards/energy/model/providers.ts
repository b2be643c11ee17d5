/*
 * Sorts energy providers into solar and tariff ones: by name where only a name is known, and by
 * the configured category where the whole record is available.
 */
import { EnergyProviderCategory, isProvider, ProviderType } from '@/services/configuration/model/configEnums';
import type { SmartSolar } from '@/services/configuration/model/Configuration';

export type Provider = SmartSolar['providers'][number];

const { EDF, EDISON, IBERDROLA, OCTOPUS, OSTROM, TATE, VELTRANO } = ProviderType;

export const linkableProviders = [EDISON, EDF, VELTRANO, IBERDROLA, OCTOPUS, OSTROM, TATE];

export const isSmartTariffProvider = (name: string | undefined) => isProvider(name, IBERDROLA, TATE, OSTROM, OCTOPUS);

/**
 * Upper-casing makes the match ignore case. String() keeps a missing category from throwing, and
 * an unknown one gives undefined.
 */
export const categoryOf = ({ category }: Provider) =>
  Object.values(EnergyProviderCategory).find((known) => known === String(category).toUpperCase());

/** Whether its prices change by the hour. */
export const hasTariff = (provider: Provider) =>
  categoryOf(provider) === EnergyProviderCategory.SMARTTARIFF ||
  categoryOf(provider) === EnergyProviderCategory.SMARTTARIFFPLUS;
