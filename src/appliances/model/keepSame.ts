type Fields = Record<string, unknown>;
const isRecord = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

/** Reuses the references of all parts that haven't changed, so that only components with changed data render again. */
export function keepSame<T>(known: unknown, received: T): T {
  if (Object.is(known, received)) return received;
  if (!isRecord(known) || !isRecord(received) || Array.isArray(known) !== Array.isArray(received)) return received;
  const names = Object.keys(received);
  const shared = names.map((name) => keepSame(known[name], (received as Fields)[name]));
  const isSame =
    names.length === Object.keys(known).length &&
    names.every((name, index) => Object.is(known[name], shared[index]) && name in known);
  if (isSame) return known as T;
  return (
    Array.isArray(received) ? shared : Object.fromEntries(names.map((name, index) => [name, shared[index]]))
  ) as T;
}
