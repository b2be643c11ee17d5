import { members } from '@/appliances/model/phases/members';

export const FridgeDoorSections = members('FRIDGE', 'FREEZER', 'CHILLER');
export const FridgeDoorSectionsLC = members('FRIDGE', 'FREEZER', 'CHILLER', 'SWITCH_ZONE');
export type DoorSection = keyof typeof FridgeDoorSectionsLC;

export type SectionState = Partial<Record<DoorSection, { selected: boolean }>>;
export type DoorFilter = 'FRE' | 'REF' | 'CHI' | 'BOTH';

/** A convertible cabinet has a single door, whose openings may be recorded under any of the names. */
const filters: Record<DoorSection, DoorFilter> = { FRIDGE: 'REF', FREEZER: 'FRE', CHILLER: 'CHI', SWITCH_ZONE: 'BOTH' };

export function doorSectionsOf(isSwitchZone: boolean, hasFreezer: boolean, hasFridge: boolean, hasChiller = false) {
  const has = { FRIDGE: hasFridge, FREEZER: hasFreezer, CHILLER: hasChiller, SWITCH_ZONE: true };
  return Object.values<DoorSection>(isSwitchZone ? FridgeDoorSectionsLC : FridgeDoorSections).filter((key) => has[key]);
}

/** Without any door there is nothing to show, so the last one that is switched off brings back all: undefined. */
export const orAllDoors = (chosen: SectionState) =>
  Object.values(chosen).some((section) => section?.selected) ? chosen : undefined;

/** If exactly one section is selected, only its door is counted, otherwise all. */
export function doorFilterOf(sections: SectionState): DoorFilter {
  const [only, ...more] = Object.values(FridgeDoorSectionsLC).filter((key) => sections[key]?.selected);
  return only && more.length === 0 ? filters[only] : 'BOTH';
}
