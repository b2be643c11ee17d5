import { concat, defer, map, of } from 'rxjs';
import { defineEpic } from '@/app/core/defineEpic';
import { TranslationsService } from '@/app/frame/translations/TranslationsService';
import { utilsSlice } from '../state/utilsSlice';

const { actions } = utilsSlice;

/** The translations own the app's language. The slice tells them what the person chooses, and shows what counts. */
export const languageEpics = [
  defineEpic('changeLanguageEpic', actions.storeLocalLanguage, 'inTurn', ({ payload: { lang } = {} }) => {
    const translations = TranslationsService.getInstance();
    if (!lang || lang === translations.getCurrentLanguageTag()) return undefined;
    const change = defer(() => translations.changeLanguage(lang)).pipe(
      // The former one, when there are no texts for the new.
      map(() => actions.storeLocalLanguage({ lang: translations.getCurrentLanguageTag(), isLoading: false })),
    );
    return concat(of(actions.storeLocalLanguage({ isLoading: true })), change);
  }),
];
