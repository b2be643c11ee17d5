import type { Appliance } from '@/appliances/model/Appliance';
import { getApplianceLabel } from '@/appliances/model/applianceNames';

/** A name such as "Oven 2" for an appliance that is called like another one in the list; undefined if none is. */
export function numberedName(added: Appliance, list: readonly Appliance[]): string | undefined {
  const label = getApplianceLabel(added);
  const taken = new Set(list.filter((other) => other !== added).map((other) => getApplianceLabel(other)));
  if (!taken.has(label)) return undefined;
  let number = 2;
  while (taken.has(`${label} ${number}`)) number++;
  return `${label} ${number}`;
}
