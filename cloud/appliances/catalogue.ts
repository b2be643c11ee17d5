import type { Model } from '@/appliances/catalogue/Model';
import { loadFolder } from '../loadFolder';

const families = await loadFolder<Record<string, Record<string, Model>>>('src/appliances/catalogue/families');

/** Every model. Among those of a type the usual one comes first. */
export const catalogue: readonly Model[] = families.flatMap((family) => Object.values(family).flatMap(Object.values));

export const usualModelOf = (type: unknown) => catalogue.find(({ record }) => record.applianceTypeName === type);
