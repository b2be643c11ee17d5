/*
 * Turns a furnishing into a working appliance: it is created, registered under its person, started
 * in the simulation if it needs that, and handed to the features last.
 */
import type { Person } from '../accounts/Person';
import type { Cloud } from '../Cloud';
import { createAppliance } from './createAppliance';
import type { Furnishing } from './Household';

/** Adds an appliance to a person's home and lets the features add their sample data. */
export function addAppliance(cloud: Cloud, person: Person, furnishing: Furnishing, isLivedIn: boolean) {
  const { homes, listeners, simulation, features } = cloud;
  // The position must be read before homes.add() raises it: a person's first appliance gets 0, the
  // second 1, and the generated MAC address depends on it.
  const appliance = createAppliance(person, homes.nextPosition(person), furnishing, listeners);
  homes.add(appliance, person);
  if (appliance.units.some(({ behaviour }) => behaviour.isRestless)) simulation.set(appliance, {});
  if (furnishing.runs) {
    const { programName, minutesLeft } = furnishing.runs;
    simulation.execute(appliance, { commandName: 'startProgram', programName });
    simulation.skipTo(appliance, minutesLeft);
  }
  features.each(({ furnishAppliance }) => furnishAppliance?.(appliance, { person, isLivedIn }));
  return appliance;
}
