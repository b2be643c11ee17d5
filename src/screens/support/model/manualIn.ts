import type { Manuals } from '@/services/model/records/supportRecords';

/** The manual of this product in the person's language, else in English, else in any. Never another product's. */
export function manualIn(answer: Manuals | undefined, productCode: string | undefined, language: string) {
  if (!answer || answer.productCode !== productCode) return undefined;
  const manuals = answer.manuals.filter(({ link }) => /^https?:\/\//i.test(link));
  const [own, english] = [language.split('-')[0], 'en'].map((wanted) =>
    manuals.find((each) => each.language === wanted),
  );
  return own ?? english ?? manuals[0];
}
