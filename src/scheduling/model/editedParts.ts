const WHAT = new Set([
  'type',
  'programName',
  'temperature',
  'options',
  'rooms',
  'scheduledProgram',
  'setupStart',
  'maintenance',
  'command',
  'intensity',
]);
/** A form doesn't show them, so it can't change them. */
const UNSEEN = new Set(['id', 'SK', 'active', 'isActive']);

const partOf = (field: string) => (field === 'name' ? 'name' : WHAT.has(field) ? 'what' : 'when');

/**
 * What a form has changed of a schedule: its name, what it does, or when. Each is sent as a whole, since half a time or a
 * temperature of another program would be nobody's choice. Another phone may have changed the others meanwhile.
 */
export function editedParts<Schedule extends object>(edited: Schedule, shown: Partial<Schedule>): Partial<Schedule> {
  const fields = Object.keys({ ...shown, ...edited }).filter((field) => !UNSEEN.has(field)) as (keyof Schedule &
    string)[];
  const changed = fields.filter((field) => JSON.stringify(edited[field]) !== JSON.stringify(shown[field])).map(partOf);
  const sent = fields.filter((field) => changed.includes(partOf(field)));
  return Object.fromEntries(sent.map((field) => [field, edited[field]])) as Partial<Schedule>;
}
