import type { JollyFunction, JollyPackage } from './JollyPackage';

type Id = JollyFunction['id'];

/** Adds a function to the oven's package, replaces the one with this `id`, or removes one. */
export type JollyEdit = { keep: Omit<JollyFunction, 'id'>; id?: Id } | { remove: Id };

const LOWEST_ID = 1000;
const ID_COUNT = 9000;

export const findIndexJollyFunctionById = (held: Partial<JollyPackage> | undefined, id: Id | undefined) =>
  held?.functions?.findIndex((known) => String(known.id) === String(id));

export function editJollyFunctionsByIndex(held: JollyPackage, index: number, edited: JollyFunction): JollyPackage {
  if (index < 0 || index >= held.functions.length) return held;
  return { ...held, functions: held.functions.map((known, place) => (place === index ? edited : known)) };
}

/** Mutates the given package. */
export function deleteFunctionById(held: JollyPackage, id: Id | undefined): JollyPackage {
  held.functions = held.functions.filter((known) => known.id !== id);
  return held;
}

function freeId(held: JollyPackage): number {
  const id = LOWEST_ID + Math.floor(Math.random() * ID_COUNT);
  return findIndexJollyFunctionById(held, id) === -1 ? id : freeId(held);
}

/** The package after an edit. Other functions aren't changed. Undefined if no slot is free. */
export function editedPackage(held: JollyPackage, edit: JollyEdit, slots: number): JollyPackage | undefined {
  const packageId = String(Date.now());
  const index = findIndexJollyFunctionById(held, 'remove' in edit ? edit.remove : edit.id) ?? -1;
  const known = held.functions[index];
  if ('remove' in edit) return deleteFunctionById({ ...held, packageId }, known?.id);
  if (known) return editJollyFunctionsByIndex(held, index, { ...edit.keep, id: known.id });
  // A function that was deleted while it was being edited is added as a new one.
  if (held.functions.length >= slots) return undefined;
  return { packageId, functions: [...held.functions, { ...edit.keep, id: freeId(held) }] };
}
