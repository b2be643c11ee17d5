import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';

/** An appliance or a widget, while it's being pinned and moved. */
export interface Arrangeable {
  key: string;
  title: string;
  isPinned: boolean;
  icon?: AnyIcon;
}

/**
 * Numbers appliances of the same name, so that people can tell them apart. Each keeps its number wherever it's moved: the
 * draggable list uses titles as keys.
 */
export function withUniqueTitles(entries: readonly Arrangeable[]): Arrangeable[] {
  const titles = new Map<string, string>();
  const taken = new Set<string>();
  for (const { key, title } of [...entries].sort((one, other) => (one.key < other.key ? -1 : 1))) {
    let unique = title;
    for (let number = 2; taken.has(unique); number++) unique = `${title} (${number})`;
    taken.add(unique);
    titles.set(key, unique);
  }
  return entries.map((entry) => ({ ...entry, title: titles.get(entry.key) ?? entry.title }));
}
