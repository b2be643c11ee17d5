/** The temporary id of new pets and tasks, until the service has assigned one. */
export const NEW = 'new';

/** The payload of a change: an id, a record, or an object with the pet. */
export type Changed = string | number | { id?: string } | { petData: { petId: string } };

/** The pet or task that a change is about. */
export function changedId(changed: Changed): string {
  if (typeof changed !== 'object') return String(changed);
  return 'petData' in changed ? changed.petData.petId : (changed.id ?? NEW);
}
