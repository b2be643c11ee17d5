import type { ApplianceCommands } from '../../model/ApplianceCommands';
import type { ApplianceGroupRecord } from '../../model/ApplianceGroupRecord';

/** Switches a unit on as it was; it's no program of its own. */
const SIMPLE_START = 'PROGRAMS.AC.IOT_SIMPLE_START';

/** By the group's id, the programs that all its members offer, as far as it's known what they offer. */
export const getGroupCommands = (
  groups: readonly ApplianceGroupRecord[],
  commands: Readonly<Record<string, ApplianceCommands | undefined>>,
): Record<string, string[]>[] =>
  groups.map(({ id, appliances }) => {
    const [first = [], ...others] = appliances.flatMap((macAddress) => {
      const programs = commands[macAddress]?.startProgram;
      return programs ? [Object.keys(programs)] : [];
    });
    const common = first.filter((name) => name !== SIMPLE_START && others.every((names) => names.includes(name)));
    return { [id]: common };
  });
