import { isRecord, sift, type Shape } from './shape';

const isNothing = (value: unknown) =>
  value == null || value === '' || (isRecord(value) && Object.keys(value).length === 0);

/**
 * The content in the form that the shape describes: `{ payload: { rooms: [{}] } }` takes a bare list of rooms. The
 * services may leave out a list that would be empty, also together with all that's around it.
 */
function inForm(content: unknown, shape: Shape | undefined): unknown {
  if (Array.isArray(shape)) {
    if (isNothing(content)) return [];
    const lists = isRecord(content) ? Object.values(content).filter(Array.isArray) : [];
    return lists.length === 1 ? lists[0] : content;
  }
  if (!isRecord(shape)) return content;
  const [name, ...others] = Object.keys(shape);
  if (name === undefined) return content;
  if (name === 'payload') return { payload: inForm(content, shape.payload ?? {}) };
  if (Array.isArray(content)) return others.length > 0 ? content : { [name]: content };
  if (!isNothing(content) && !isRecord(content)) return content;
  const record = { ...(content as Record<string, unknown> | undefined) };
  for (const member of [name, ...others]) record[member] = inForm(record[member], shape[member]);
  return record;
}

const isNamed = (member: string, shape: Shape) => isRecord(shape) && member in (shape.payload ?? shape);

/**
 * Reads a response's body as `sift` does. The services don't agree on what their results are wrapped in, so the content
 * of a body that doesn't fit is brought into the form that the shape describes.
 */
export function readBody(body: unknown, shape: Shape | undefined): readonly [unknown] | false {
  const sifted = sift(body, shape);
  if (sifted || shape === undefined) return sifted;
  let content = body;
  while (isRecord(content) && 'payload' in content) content = content.payload;
  // Outside of any payload it may be the message of a failure, so it needs one of the members that are relied on.
  const isContent =
    content !== body ||
    isNothing(content) ||
    !isRecord(content) ||
    Object.keys(content).some((name) => isNamed(name, shape));
  return isContent && sift(inForm(content, shape), shape);
}
