import type { ParameterDefinition, ParameterDefinitions } from '@/appliances/model/ApplianceCommands';
import { withoutUnit } from '@/appliances/model/laundryUnits';
import { allows } from './allows';
import type { Status } from './HomeAppliance';
import { isOn } from './usualBehaviours';

const BY_TIME = '11';

/** A way to dry may step back for the other one, and a dryer may be told the minutes that its level takes. */
function stepsBack(name: string, value: string, { dryLevel, dryTime, dryTimeMM, remainingTimeMM }: Status) {
  if (name === 'dryLevel') return (value === '0' || value === BY_TIME) && (isOn(dryTime) || isOn(dryTimeMM));
  return name === 'dryTimeMM' && isOn(dryLevel) && value === remainingTimeMM;
}

function isOffered(definition: ParameterDefinition, value: string) {
  const { typology, fixedValue, minimumValue, incrementValue } = definition;
  if (typology === 'fixed') return value === String(fixedValue);
  const isOnStep = typology !== 'range' || (Number(value) - Number(minimumValue)) % Number(incrementValue) === 0;
  return isOnStep && allows(definition, value);
}

/** Each value is one that the program's panel could be set to. A delay may be of any minutes within its range. */
export function takesLaundryValues(definitions: ParameterDefinitions, parameters: Status) {
  const [known, values] = [withoutUnit(definitions), withoutUnit(parameters)];
  return Object.entries(values).every(([name, value]) => {
    const definition = known[name];
    if (!definition) return true;
    if (name === 'delayTime') return allows(definition, value);
    return isOffered(definition, value) || (definition.typology !== 'fixed' && stepsBack(name, value, values));
  });
}

/** Of each of these one can be on. */
const rivals = [
  ['extraRinse1', 'extraRinse2', 'extraRinse3'],
  ['fastMode', 'intensiveMode', 'energySavingStatus', 'strongStatus'],
  ['anticrease', 'bestIroning'],
  ['steamLevel', 'dryLevel'],
  ['steamLevel', 'dryTime', 'dryTimeMM'],
];

export function hasConflict(parameters: Status) {
  const values = withoutUnit(parameters);
  return rivals.some((names) => names.filter((name) => isOn(values[name])).length > 1);
}
