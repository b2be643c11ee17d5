/** The codes with which a blender reports its jug. */
export const JugTypeMapping = { no_jug: '0', personal: '1', chopper: '2', multiserve: '3' } as const;

/** The inverse mapping. */
export const JugNumberMapping: Readonly<Record<string, string | undefined>> = Object.fromEntries(
  Object.entries(JugTypeMapping).map(([name, code]) => [code, name]),
);

/** The options for the parameter `texture`. The ids are its values, the texts are text keys. */
export interface OptionSet {
  data: readonly { id: number; text: string; value: string }[];
  /** The text of the default option. */
  selected: string;
}

function optionSet(jug: string, texts: readonly string[]): OptionSet {
  const data = texts.map((text, index) => ({
    id: index + 1,
    text,
    value: `PROGRAMS.BL.TEXTURE_${jug}_JUG.${text.toUpperCase()}`,
  }));
  return { data, selected: data[0]?.value ?? '' };
}

const sets: Readonly<Record<string, OptionSet | undefined>> = {
  chopper: optionSet('CHOPPER', ['coarse', 'medium', 'fine']),
  multiserve: optionSet('MULTISERVE', ['thick', 'medium', 'smooth']),
  /** The personal jug only has different speeds. */
  personal: optionSet('PERSONAL', ['slow', 'medium', 'fast']),
};
const none = optionSet('NO', []);

export const getOptionsByJugType = (jug: string | undefined): OptionSet =>
  jug !== undefined && Object.hasOwn(sets, jug) ? (sets[jug] ?? none) : none;
