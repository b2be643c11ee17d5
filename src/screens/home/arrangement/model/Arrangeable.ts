import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';

/** An appliance or a widget, while it's being pinned and moved. */
export interface Arrangeable {
  key: string;
  title: string;
  isPinned: boolean;
  icon?: AnyIcon;
}

/** The draggable list uses titles as keys, and two appliances may have the same name. */
export function withUniqueTitles(entries: readonly Arrangeable[]): Arrangeable[] {
  const taken = new Set<string>();
  return entries.map((entry) => {
    let title = entry.title;
    for (let number = 2; taken.has(title); number++) title = `${entry.title} (${number})`;
    taken.add(title);
    return { ...entry, title };
  });
}
