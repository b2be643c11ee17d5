import type { AppRow } from '../../cloud/dialect/Operation';
import { inventedNames } from './inventedNames.ts';
import { titleOf } from './shown.ts';

/** What the app reads in the answers of stated requests under names that aren't stated. */
export function assumedMembers(rows: readonly AppRow[], types: ReadonlyMap<string, string>) {
  const byNames = Object.groupBy(rows, ({ name }) => inventedNames(types.get(`data_${name}`) ?? '').join());
  return Object.entries(byNames).flatMap(([names, own = []]) =>
    names ? ['', ...own.map((each) => titleOf(each)), names] : [],
  );
}
