type Texts = Readonly<Record<string, string>>;
export type TextVariables = Readonly<Record<string, string | number | undefined>>;

let texts: Texts = {};
let english: Texts = {};

/** Adds the texts of the app's language, and the English ones that stand in for what it lacks. */
export function addTexts(added: Texts, addedEnglish: Texts = added) {
  texts = { ...texts, ...added };
  english = { ...english, ...addedEnglish };
}

/** The text of a key with its {{variables}}: in the app's language, else in English, else the key itself. */
export function translate(key: string, variables: TextVariables = {}): string {
  const text = texts[key] ?? english[key] ?? key;
  return text.replace(/\{\{\s*(\w+)\s*\}\}/g, (_, name: string) => String(variables[name] ?? ''));
}
