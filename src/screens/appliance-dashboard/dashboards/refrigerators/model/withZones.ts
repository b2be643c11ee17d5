import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { ModelAttributes } from '@/appliances/model/ModelAttributes';
import type { RefrigeratorStatus, Room } from './RefrigeratorStatus';
import { zonesOfMode } from './zoneModes';

/** The modes by which a room's function is known, if it has no mode of those above. */
const ownModes = {
  tarNix: ['ZERO_FRESH', 'QUICK_COOL', 'CHEESE'],
  switchZone: ['SOFT_FROZEN', 'SEA_FOOD', 'COLD_DRINKS', 'TEA'],
  freshArea: ['CHILLER'],
  femBrel: ['FISH_AND_MEAT'],
  grevoli: ['MILK_AND_EGGS'],
  moistZone: ['VEGETABLES', 'FRUITS'],
};

/** Adds what a model doesn't say about its zones, but its modes and settings do. */
export function withZones(
  attributes: ModelAttributes,
  programs: RefrigeratorStatus['programs'],
  { parameters = {} }: CommandDefinition = {},
): ModelAttributes {
  const modesOf = (zone: string) =>
    Object.entries(programs).flatMap(([key, program]) =>
      program && zonesOfMode(program).includes(zone) ? key.slice(key.lastIndexOf('.') + 1) : [],
    );
  const functionOf = (room: Room) =>
    Object.entries(ownModes).find(([, own]) => modesOf(room).some((mode) => own.includes(mode)))?.[0];
  const named = ['freezer', 'chiller'].filter((zone) => modesOf(zone).length > 0);
  const isWithoutFreezer = parameters.tempSelZ1 && !parameters.tempSelZ2;
  return {
    zones: named.length > 0 || isWithoutFreezer ? ['fridge', ...named].join('|') : undefined,
    vtRoom1: functionOf('vtRoom1'),
    vtRoom2: functionOf('vtRoom2'),
    ...attributes,
  };
}
