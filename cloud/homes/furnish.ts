import { createPerson } from '../accounts/Person';
import type { Cloud } from '../Cloud';
import { reportsTo } from '../mqtt/reports';
import { putBasics, putBelongings } from './belongings';
import { createAppliance } from './createAppliance';
import { groupRecord } from './groupRecord';
import type { Household } from './Household';
import { PASSWORD } from './households';

/** Makes the account of a household and puts its appliances in their places. */
export function furnish({ people, homes, broker, simulation }: Cloud, household: Household) {
  const { appliances, groups = [], isLivedIn, ...data } = household;
  const person = createPerson(data);
  people.add(person, PASSWORD);
  const listener = reportsTo(broker, homes);

  appliances.forEach((furnishing, position) => {
    const appliance = createAppliance(person, position, furnishing, listener);
    homes.add(appliance, person);
    if (!furnishing.runs) return;
    const { programName, minutesLeft } = furnishing.runs;
    simulation.execute(appliance, { commandName: 'startProgram', programName });
    simulation.skipTo(appliance, minutesLeft);
  });

  putBasics(person, homes.of(person));
  if (isLivedIn) putBelongings(person, homes.of(person));

  for (const { name, members } of groups) {
    const inGroup = homes.of(person).filter(({ record }) => members.includes(record.nickName ?? ''));
    const group = groupRecord(person, { name, appliances: inGroup.map(({ macAddress }) => macAddress) });
    person.records.add('api/commands/appliance-group', group);
  }
}
