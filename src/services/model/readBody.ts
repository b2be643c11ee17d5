import { isRecord, sift, type Shape } from './shape';

/** Where a record belongs, an empty list is nothing, too. */
const isNothing = (value: unknown) =>
  value == null || value === '' || (typeof value === 'object' && Object.keys(value).length === 0);

/** What a record's only list is called doesn't matter. */
function onlyListIn(content: unknown): unknown {
  const lists = isRecord(content) ? Object.values(content).filter(Array.isArray) : [];
  return lists.length === 1 ? lists[0] : undefined;
}

/** A list that an answer leaves out. For most readers it's empty like any other. */
export const leftOut: readonly never[] = Object.freeze([]);

const formOf = (shape: Shape | undefined) => (typeof shape === 'function' ? shape.form : shape);

/**
 * The content in the form that the shape describes: `{ payload: { rooms: [{}] } }` takes a bare list of rooms. The
 * services may leave out a list or a record that would be empty, also together with all that's around it.
 */
function inForm(content: unknown, shape: Shape | undefined): unknown {
  if (Array.isArray(content) && sift(content, shape)) return content;
  const form = formOf(shape);
  if (Array.isArray(form)) return isNothing(content) ? leftOut : (onlyListIn(content) ?? content);
  if (!isRecord(form)) return isNothing(content) ? undefined : content;
  const names = Object.keys(form);
  if (names[0] === 'payload') return { payload: inForm(content, form.payload) };
  const [first = ''] = names;
  const members = Array.isArray(content) && names.length === 1 ? { [first]: content } : content;
  if (!isNothing(members) && !isRecord(members)) return members;
  const record = { ...(members as Record<string, unknown> | undefined) };
  const isList = names.length === 1 && Array.isArray(formOf(form[first]));
  if (isList && record[first] === undefined) record[first] = onlyListIn(record);
  for (const name of names) record[name] = inForm(record[name], form[name]);
  return record;
}

const isFramed = (value: unknown): value is { payload: unknown } => isRecord(value) && 'payload' in value;

/** How services tell of a failure, although the status says that all went well. Beside a payload a message may be good. */
function isFailure(body: unknown): boolean {
  if (!isRecord(body)) return false;
  const names = isFramed(body) ? /^error(s|Message|Type)?$/ : /^(message|error(s|Message|Type)?)$/;
  const isTold = (value: unknown) => !!value && !isNothing(value);
  return Object.entries(body).some(([name, value]) => names.test(name) && isTold(value));
}

/**
 * Reads a response's body as `sift` does. The services don't agree on what their results are wrapped in, so the content
 * of a body that doesn't fit is brought into the form that the shape describes.
 */
export function readBody(body: unknown, shape: Shape | undefined): readonly [unknown] | false {
  if (shape === undefined) return [body];
  let content = body;
  while (isFramed(content)) content = content.payload;
  // Where members are optional, the envelope would fit in place of the content, and the content in place of the envelope.
  const sifted = (!isRecord(shape) || isFramed(shape) === isFramed(body)) && sift(body, shape);
  if (sifted) return sifted;
  const hasContent = content !== body && !isNothing(content);
  return (hasContent || !isFailure(body)) && sift(inForm(content, shape), shape);
}
