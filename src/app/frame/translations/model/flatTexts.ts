export type Texts = Readonly<Record<string, string>>;

/** Flattens a translation file, which is nested by the segments of the keys, into one record by whole keys. */
export function flatTexts(file: object): Texts {
  const texts: [string, string][] = [];
  const collect = (members: object, place: string) => {
    for (const [name, member] of Object.entries(members)) {
      if (typeof member === 'string') texts.push([place + name, member]);
      else if (typeof member === 'object' && member !== null) collect(member as object, `${place}${name}.`);
    }
  };
  collect(file, '');
  return Object.fromEntries(texts);
}
