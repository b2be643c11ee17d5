import { getTranslatedText } from '@/app/core/translate';

/** Keys such as "PET.TASK_CATEGORY.GROOMING" stay unchanged, since screens also choose pictures by them. */
const isKey = (text: string) => /^[A-Z][\w&]*\.\S+$/.test(text);

/** Each paragraph is translated separately. */
const worded = (text: string) => (isKey(text) ? text : text.split('\n\n').map(getTranslatedText).join('\n\n'));

/** Translates the texts of sample data and guides. Their English text is also the translation key: "Winter coat". */
export function inWords<Data>(data: Data): Data {
  if (typeof data === 'string') return worded(data) as Data;
  if (Array.isArray(data)) return data.map((entry: unknown) => inWords(entry)) as Data;
  if (typeof data !== 'object' || data === null) return data;
  return Object.fromEntries(Object.entries(data).map(([name, value]) => [name, inWords(value as unknown)])) as Data;
}
