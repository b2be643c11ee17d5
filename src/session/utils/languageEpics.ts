import { concat, defer, map, of } from 'rxjs';
import { defineEpic } from '@/app/core/defineEpic';
import { TranslationsService } from '@/app/frame/translations/TranslationsService';
import { utilsSlice } from '@/services/state/utilsSlice';

const { actions } = utilsSlice;

/**
 * The translations manage the app's language. This passes the person's choice to them, and stores the language that is
 * really used.
 */
export const languageEpics = [
  defineEpic('changeLanguageEpic', actions.storeLocalLanguage, 'inTurn', ({ payload: { lang } = {} }) => {
    const translations = TranslationsService.getInstance();
    if (!lang || lang === translations.getCurrentLanguageTag()) return undefined;
    const change = defer(() => translations.changeLanguage(lang)).pipe(
      // That is still the former one if the new one's texts can't be loaded.
      map(() => actions.storeLocalLanguage({ lang: translations.getCurrentLanguageTag(), isLoading: false })),
    );
    return concat(of(actions.storeLocalLanguage({ isLoading: true })), change);
  }),
];
