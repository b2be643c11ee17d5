import { useState } from 'react';
import { idOf, type NotificationEntry } from '../model/notificationRecords';

/**
 * The selection of several entries for one action. It's cleared when the action has succeeded for all; after a failure
 * it's kept.
 */
export function useChoice(entries: readonly NotificationEntry[]) {
  const [choice, setChoice] = useState<{ mode: 'DELETE' | 'SET_AS_READ'; ids: readonly string[] }>();
  const isOpenTo = (entry: NotificationEntry) =>
    choice?.mode === 'DELETE' ? entry.deletable !== false : !entry.readed;
  const offered = entries.filter(isOpenTo).map(idOf);
  const ids = choice?.ids.filter((id) => offered.includes(id)) ?? [];
  if (choice?.ids.length && ids.length === 0) setChoice(undefined);

  const choose = (chosen: readonly string[]) => setChoice(choice && { ...choice, ids: chosen });
  return {
    mode: choice?.mode,
    ids,
    offered,
    choose,
    toggle: (id: string) => choose(ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]),
    begin: (mode: 'DELETE' | 'SET_AS_READ') => setChoice({ mode, ids: [] }),
    end: () => setChoice(undefined),
  };
}
