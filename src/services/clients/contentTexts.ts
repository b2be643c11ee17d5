import { concatMap, type Observable } from 'rxjs';
import { inWords } from './inWords';
import { lateTexts } from './lateTexts';

const loadContentTexts = lateTexts({
  it: () => import('@/generated/texts/contents.it.json'),
  fr: () => import('@/generated/texts/contents.fr.json'),
  pl: () => import('@/generated/texts/contents.pl.json'),
  es: () => import('@/generated/texts/contents.es.json'),
});

/** Translates the texts of guides or articles to the person's language, as far as the app has translations. */
export const toldInWords = <Answer>(answers: Observable<Answer>): Observable<Answer> =>
  answers.pipe(
    concatMap(async (answer) => {
      await loadContentTexts();
      return inWords(answer);
    }),
  );
