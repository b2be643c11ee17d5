type Entry = Record<string, unknown>;

const ofUnit = (commands: readonly Entry[], unitName: string) => commands.map((command) => ({ ...command, unitName }));

/** The history of an appliance in one list; the two units of a laundry centre come in lists of their own. */
export const lastCommandsOf = (history: readonly Entry[]): Entry[] =>
  history.flatMap((entry) => {
    const unitName = ['WM', 'TD'].find((name) => Array.isArray(entry[name]));
    return unitName ? ofUnit(entry[unitName] as Entry[], unitName) : [{ ...entry }];
  });
