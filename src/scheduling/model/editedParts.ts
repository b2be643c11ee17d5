import { isRecord } from '@/services/model/shape';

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

/** A service may name the members in another order, or say that there is none by null or an empty text. */
const written = (value: unknown): string =>
  JSON.stringify({ value }, (_, part: unknown) =>
    isRecord(part)
      ? Object.entries(part)
          .filter(([, member]) => member !== undefined && member !== null && member !== '')
          .sort(([one], [other]) => one.localeCompare(other))
      : part,
  );

/**
 * What a form has changed of a schedule: its name, what it does, or when. Each is sent as a whole, since half a time or a
 * temperature of another program would be nobody's choice. Another phone may have changed the others meanwhile.
 */
export function editedParts<Schedule extends object>(edited: Schedule, shown: Partial<Schedule>): Partial<Schedule> {
  const fields = Object.keys({ ...shown, ...edited }).filter((field) => !UNSEEN.has(field)) as (keyof Schedule &
    string)[];
  const changed = fields.filter((field) => written(edited[field]) !== written(shown[field])).map(partOf);
  const sent = fields.filter((field) => changed.includes(partOf(field)));
  return Object.fromEntries(sent.map((field) => [field, edited[field]])) as Partial<Schedule>;
}
