/*
 * Sets up one household from its description. The person comes first, since each appliance is
 * registered under them; the features then see the complete home, and groups come last because
 * they need the MAC addresses of the finished appliances.
 */
import { createPerson } from '../accounts/Person';
import type { Cloud } from '../Cloud';
import { addAppliance } from './addAppliance';
import { groupRecord } from './groupRecord';
import type { Household } from './Household';
import { PASSWORD } from './households';

/** Creates a household's account with its appliances and groups. */
export function furnish(cloud: Cloud, household: Household) {
  const { appliances: furnishings, groups = [], isLivedIn = false, energyProviders, pinned, ...data } = household;
  const person = createPerson(data);
  cloud.people.add(person, PASSWORD);
  const appliances = furnishings.map((furnishing) => addAppliance(cloud, person, furnishing, isLivedIn));
  cloud.features.each(({ furnishHome }) => furnishHome?.({ person, isLivedIn, energyProviders, pinned }, appliances));

  for (const { name, members } of groups) {
    // Names that match nothing are ignored, and appliances with the same name all join. A group
    // without any member is not stored.
    const inGroup = appliances.filter(({ record }) => members.includes(record.nickName ?? ''));
    if (inGroup.length === 0) continue;
    const group = groupRecord(person, { name, appliances: inGroup.map(({ macAddress }) => macAddress) });
    person.records.add('api/commands/appliance-group', group);
  }
}
