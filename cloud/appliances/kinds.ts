import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import type { ApplianceType } from '@/appliances/model/ApplianceType';
import { mapCommandParameters } from '@/appliances/model/commandValues';
import { getDemoCommands } from '@/appliances/demo/programs/getDemoCommands';
import type { Behaviour } from './Behaviour';
import { behaviours } from './behaviours';
import type { Status } from './HomeAppliance';

interface Kind {
  behaviour: Behaviour;
  /** Everything that it can be told: the same data as in the app's demo. */
  commands: ApplianceCommands;
}

const plain: Behaviour = { status: { errors: '00' }, states: { ready: {}, running: {} } };
const kinds = new WeakMap<Appliance, Kind>();

export function kindOf(record: Appliance): Kind {
  const known = kinds.get(record);
  if (known) return known;
  const { applianceTypeName, brand, connectivity, modelName, code } = record;
  const kind = {
    behaviour: behaviours[applianceTypeName as ApplianceType] ?? plain,
    commands: getDemoCommands({ applianceTypeName, brand, connectivity, modelName, code }),
  };
  kinds.set(record, kind);
  return kind;
}

/** What such an appliance reports before anybody has touched it. */
export function firstStatus(record: Appliance): Status {
  const { behaviour, commands } = kindOf(record);
  return {
    ...mapCommandParameters(commands.settings?.setParameters?.parameters),
    ...behaviour.status,
    ...behaviour.atRest,
  };
}
