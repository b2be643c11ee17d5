import { isRecord, sift, type Shape } from './shape';

/** The content in the envelope that the shape describes: `{ payload: { rooms: [{}] } }` takes a bare list of rooms. */
function enveloped(content: unknown, shape: Shape): unknown {
  if (Array.isArray(shape)) {
    const lists = isRecord(content) ? Object.values(content).filter(Array.isArray) : [];
    return lists.length === 1 ? lists[0] : content;
  }
  if (!isRecord(shape)) return content;
  const [name = '', ...others] = Object.keys(shape);
  if (name === 'payload') return { payload: enveloped(content, shape.payload ?? {}) };
  return Array.isArray(content) && others.length === 0 ? { [name]: content } : content;
}

const isNamed = (member: string, shape: Shape) => isRecord(shape) && isRecord(shape.payload) && member in shape.payload;

/**
 * Reads a response's body as `sift` does. The services don't agree on what their results are wrapped in, so the content
 * of a body that doesn't fit is tried in the envelope that the shape describes.
 */
export function readBody(body: unknown, shape: Shape | undefined): readonly [unknown] | false {
  const sifted = sift(body, shape);
  if (sifted || shape === undefined) return sifted;
  let content = body;
  while (isRecord(content) && 'payload' in content) content = content.payload;
  if (isRecord(content)) {
    const members = Object.keys(content);
    // Outside of any payload it may be the message of a failure, so it needs one of the members that are relied on.
    const isContent = content === body ? members.some((name) => isNamed(name, shape)) : members.length > 0;
    if (!isContent) return false;
  }
  return sift(enveloped(content, shape), shape);
}
