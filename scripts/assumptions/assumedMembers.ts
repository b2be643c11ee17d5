import type { AppRow } from '../../cloud/dialect/Operation';
import { split } from './requestOf.ts';
import { isRead, shown, titleOf } from './shown.ts';

/** "{ a } | { b }" is no single record. */
function isOneRecord(type: string) {
  let depth = 0;
  const ends = Array.from(type).filter((character) => {
    if (character === '{') depth += 1;
    if (character === '}') depth -= 1;
    return character === '}' && depth === 0;
  });
  return ends.length === 1;
}

/** What a type has beyond the members at these paths: of "{ a: x, b: { c: y, d: z } }" and "b.c" it's "{ a: x, b: { d: z } }". */
export function beyond(type: string, paths: readonly string[]): string {
  const [, before = '', inner, after = ''] = /^([^{]*)\{ (.*) \}([^}]*)$/s.exec(type) ?? [];
  if (inner === undefined || !isOneRecord(type)) return type;
  const members = split(inner).flatMap((member) => {
    const [, name = '', content = ''] = /^\s*"?(.+?)"?\??: (.*)$/s.exec(member) ?? [];
    const stated = paths.filter((path) => path === name || path.startsWith(`${name}.`));
    if (stated.length === 0) return [member.trim()];
    const more = content.includes('{')
      ? beyond(
          content,
          stated.map((path) => path.slice(name.length + 1)),
        )
      : '';
    return more ? [`${name}: ${more}`] : [];
  });
  return members.length > 0 ? `${before}{ ${members.join(', ')} }${after}` : '';
}

/** Of stated requests, what the app reads in the answer beyond the members that are stated. */
export function assumedMembers(
  rows: readonly AppRow[],
  types: ReadonlyMap<string, string>,
  answerOf: (name: string) => readonly string[],
) {
  const read = rows.flatMap((each) => {
    const type = types.get(`data_${each.name}`) ?? '';
    const more = isRead(type) && beyond(type, answerOf(each.name));
    return more ? [{ title: titleOf(each), more }] : [];
  });
  return Object.entries(Object.groupBy(read, ({ more }) => more)).flatMap(([more, own = []]) => [
    '',
    ...own.map(({ title }) => title),
    `  also reads ${shown(more)}`,
  ]);
}
