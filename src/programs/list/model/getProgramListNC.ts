import type { ProgramListEntry } from '../../model/ProgramListEntry';

export interface ProgramGroup {
  title: string;
  description: string;
  /** The first stands for the group. */
  programs: ProgramListEntry[];
}

/** A cabinet's dictionary repeats a program for each of its functions, at one position. A favourite stands alone. */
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
