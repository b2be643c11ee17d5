import type { Appliance } from './Appliance';
import { mapApplianceAttributes } from './ApplianceCommands';

const TEXTS = ['nickName', 'modelName', 'brand', 'series', 'seriesVersion', 'serialNumber', 'code', 'option'] as const;

/**
 * Corrects the types of a record from the cloud: where a string is expected, a number is converted and any other value
 * is dropped. The appliance's own attributes become a record by name.
 */
export function soundAppliance<T extends Partial<Appliance>>(record: T): T {
  const odd = TEXTS.filter((field) => record[field] !== undefined && typeof record[field] !== 'string');
  const textOf = (value: unknown) => (typeof value === 'number' ? String(value) : undefined);
  return {
    ...record,
    ...Object.fromEntries(odd.map((field) => [field, textOf(record[field])])),
    ...(Array.isArray(record.attributes) && { attributes: mapApplianceAttributes(record.attributes) }),
  };
}
