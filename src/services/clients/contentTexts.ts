import { concatMap, type Observable } from 'rxjs';
import { inWords } from './inWords';
import { lateTexts } from './lateTexts';

const loadContentTexts = lateTexts({
  de: () => import('@/generated/texts/contents.de.json'),
  it: () => import('@/generated/texts/contents.it.json'),
  fr: () => import('@/generated/texts/contents.fr.json'),
  pl: () => import('@/generated/texts/contents.pl.json'),
  es: () => import('@/generated/texts/contents.es.json'),
});

/** Translates the texts of guides, articles or offers to the person's language, as far as the app has translations. */
export async function contentInWords<Answer>(answer: Answer): Promise<Answer> {
  await loadContentTexts();
  return inWords(answer);
}

/** The same for the answers to a request. */
export const toldInWords = <Answer>(answers: Observable<Answer>): Observable<Answer> =>
  answers.pipe(concatMap(contentInWords));
