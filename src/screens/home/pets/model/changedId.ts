/** What new pets and tasks are called until the service has given them an id. */
export const NEW = 'new';

/** What a change is told: an id, a record, or a pet among other things. */
export type Changed = string | { id?: string } | { petData: { petId: string } };

/** The pet or task that a change is about. */
export function changedId(changed: Changed): string {
  if (typeof changed === 'string') return changed;
  return 'petData' in changed ? changed.petData.petId : (changed.id ?? NEW);
}
