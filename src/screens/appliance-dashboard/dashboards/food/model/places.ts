import type { SmartInventoryItem, SmartInventoryPosition } from '@/services/model/records/foodRecords';

/** A place for food. Items refer to its `id` in `preservationType`; the id of a built-in position is another. */
export interface Place {
  id: string;
  /** A text key, or a name that the person has typed. */
  name: string;
}

export const FRIDGE: Place = { id: 'fridge', name: 'REF.FOOD_LIST.FRIDGE' };
export const FREEZER: Place = { id: 'freezer', name: 'REF.FOOD_LIST.FREEZER' };
export const PANTRY: Place = { id: 'pantry', name: 'REF.FOOD_LIST.PANTRY' };
/** For food without a place, or with an unknown one. */
export const ELSEWHERE: Place = { id: 'other', name: 'REF.FOOD_LIST.OTHER' };

export const placeIdOf = ({ id, preservationType }: SmartInventoryPosition) =>
  preservationType === 'custom' ? String(id) : preservationType;

export const placesWith = (custom: readonly SmartInventoryPosition[]): Place[] => [
  FRIDGE,
  FREEZER,
  PANTRY,
  ...custom.map(({ id, customName }) => ({ id: String(id), name: customName })),
  ELSEWHERE,
];

export const placeOf = ({ preservationType }: Pick<SmartInventoryItem, 'preservationType'>, places: readonly Place[]) =>
  places.find(({ id }) => id === preservationType) ?? ELSEWHERE;
