import type { Appliance } from '@/appliances/model/Appliance';
import { getApplianceLabel } from '@/appliances/model/applianceNames';

/** As people would type it. The app's own texts have soft hyphens, which mustn't be saved in a name. */
const nameOf = (appliance: Appliance) => getApplianceLabel(appliance).replaceAll('\u00AD', '');

/** A name such as "Oven 2" for an appliance that is called like another one in the list; undefined if none is. */
export function numberedName(added: Appliance, list: readonly Appliance[]): string | undefined {
  const label = nameOf(added);
  const taken = new Set(list.filter((other) => other !== added).map(nameOf));
  if (!taken.has(label)) return undefined;
  let number = 2;
  while (taken.has(`${label} ${number}`)) number++;
  return `${label} ${number}`;
}
