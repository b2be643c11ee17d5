/*
 * Maps wine types to their colours in the statistics, with a fallback for other values.
 */
import { colors } from '@/_shared/design-system/model/legacyColors';
import type { WineType } from './wineEnums';

/** `ALL` is for all types together. */
export const WineTypesColor: Readonly<Record<WineType | 'ALL', string>> = {
  RED: '#cd2a64',
  WHITE: '#fed774',
  FORTIFIED: '#eabb7f',
  DESSERT: '#dac682',
  ROSÉ: '#f4c4bb',
  SPARKLING: '#fde29f',
  ALL: 'transparent',
};

/**
 * `ALL` gives 'transparent'; only a missing or unknown type gets the fallback.
 */
export const getVirtualWineTypeColor = (type: string | undefined): string =>
  (WineTypesColor as Readonly<Record<string, string>>)[type ?? ''] ?? colors.ceriseRed;
