import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import { withoutUnit } from '@/appliances/model/laundryUnits';
import { isOffered } from './allows';
import type { Definitions } from './definitionsFor';
import type { Status } from './HomeAppliance';
import { isOn } from './usualBehaviours';

const BY_TIME = '11';

/** A way to dry may step back for the other one or for steam, and a dryer may be told the minutes that its level takes. */
function stepsBack(name: string, value: string, { dryLevel, dryTime, dryTimeMM, steamLevel, remainingTimeMM }: Status) {
  if (name === 'dryLevel') return (value === '0' || value === BY_TIME) && [dryTime, dryTimeMM, steamLevel].some(isOn);
  return name === 'dryTimeMM' && isOn(dryLevel) && value === remainingTimeMM;
}

/** A range without a step takes any value within. */
function isOnStep({ typology, minimumValue, incrementValue }: ParameterDefinition, value: string) {
  return (
    typology !== 'range' || !incrementValue || (Number(value) - Number(minimumValue)) % Number(incrementValue) === 0
  );
}

/** Each value is one that the program's panel could be set to. A delay may be of any minutes within its range. */
export function takesLaundryValues(definitions: Definitions = {}, parameters: Status) {
  const [known, values] = [withoutUnit(definitions), withoutUnit(parameters)];
  return Object.entries(values).every(([name, value]) => {
    const [definition] = known[name] ?? [];
    if (!definition) return name !== 'delayTime' || !isOn(value);
    if (name === 'delayTime') return isOffered(definition, value);
    if (definition.typology !== 'fixed' && stepsBack(name, value, values)) return true;
    return isOffered(definition, value) && isOnStep(definition, value);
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
  // "By time" is no dryness: dryers that don't dry have it, too.
  const isActive = (name: string) => isOn(values[name]) && !(name === 'dryLevel' && values[name] === BY_TIME);
  return rivals.some((names) => names.filter(isActive).length > 1);
}
