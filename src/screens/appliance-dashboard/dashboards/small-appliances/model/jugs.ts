/** A blender reports the jug that it carries by a code. */
export const JugTypeMapping = { no_jug: '0', personal: '1', chopper: '2', multiserve: '3' } as const;
export type JugName = keyof typeof JugTypeMapping;

/** The same the other way round. */
export const JugNumberMapping: Readonly<Record<string, string | undefined>> = Object.fromEntries(
  Object.entries(JugTypeMapping).map(([name, code]) => [code, name]),
);

/** What the parameter `texture` stands for: its values are the ids, and the texts are keys. */
export interface OptionSet {
  data: readonly { id: number; text: string; value: string }[];
  /** The text of the first choice. */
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
  /** Drinks to take along are only blended faster or slower. */
  personal: optionSet('PERSONAL', ['slow', 'medium', 'fast']),
};
const none = optionSet('NO', []);

export const getOptionsByJugType = (jug: string | undefined): OptionSet =>
  jug !== undefined && Object.hasOwn(sets, jug) ? (sets[jug] ?? none) : none;
