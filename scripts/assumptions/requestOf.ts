import type { Endpoint } from '@/services/model/endpoint';

/** Splits "a: x, b: { c: y, d: z }" at the commas that aren't inside brackets. */
export function split(text: string) {
  const parts = [''];
  let depth = 0;
  for (const character of text) {
    if ('{[('.includes(character)) depth += 1;
    if ('}])'.includes(character)) depth -= 1;
    if (character === ',' && depth === 0) parts.push('');
    else parts.push(parts.pop()! + character);
  }
  return parts;
}

/** A value of this type, in which each text, number and so on is the name of its type. */
function sampleOf(type: string): unknown {
  const members = /^\{ (.*) \}$/.exec(type)?.[1];
  if (members === undefined || split(type).length > 1 || / \} [|&] \{ /.test(type)) return type;
  return Object.fromEntries(
    split(members).map((member) => {
      const [, name = '', inner = ''] = /^\s*"?(\[.+?\]|.+?)"?\??: (.*)$/s.exec(member) ?? [];
      return [name.startsWith('[') ? '…' : name, sampleOf(inner)];
    }),
  );
}

/** What the row makes of its arguments, with the names of types in place of the values. */
export function requestOf({ request }: Endpoint, args: string) {
  const samples = split(args.slice(1, -1)).flatMap((arg) => {
    // An argument that is taken apart at once has no name.
    const type = /^\s*(?:\w+\??: )?(.*)$/s.exec(arg)?.[1];
    return type ? [sampleOf(type)] : [];
  });
  try {
    const { params, body } = request?.(...samples) ?? {};
    return { query: Object.keys(params ?? {}), body };
  } catch {
    return { query: [], body: args };
  }
}
