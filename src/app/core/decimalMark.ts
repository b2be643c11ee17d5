const marks = new Map<string, string>();

/** What a language writes before the decimals of a number. */
export function decimalMark(language: string): string {
  const mark = marks.get(language) ?? new Intl.NumberFormat(language.replace('_', '-')).format(1.5).charAt(1);
  marks.set(language, mark);
  return mark;
}
