import type { ProgramListEntry } from '../../model/ProgramListEntry';

export interface ProgramGroup {
  title: string;
  description: string;
  /** The first one represents the group. */
  programs: ProgramListEntry[];
}

/** A cabinet's dictionary has an entry per function, all at one position: groups them. A favourite isn't grouped. */
export function getProgramListNC(list: readonly ProgramListEntry[]): ProgramGroup[] {
  const groups = new Map<string, ProgramGroup>();
  for (const program of list.filter(({ isRemoteVisible }) => isRemoteVisible)) {
    const place = program.favoriteId ?? program.prPosition ?? program.key;
    const title = program.favouriteName?.trim() || program.title;
    const group = groups.get(place) ?? { title, description: program.description, programs: [] };
    group.programs.push(program);
    groups.set(place, group);
  }
  return [...groups.values()];
}
