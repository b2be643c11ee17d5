import { concat, defer, map, of } from 'rxjs';
import { defineEpic } from '@/app/core/defineEpic';
import { sessionStarted } from '@/app/core/session';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { languageRecord } from '@/app/frame/translations/languageRecord';
import { TranslationsService } from '@/app/frame/translations/TranslationsService';
import { utilsSlice } from '@/services/state/utilsSlice';
import { connectivityEpics } from '../device/connectivityEpics';
import { contentEpics } from './contentEpics';
import { deviceEpics } from '../device/deviceEpics';

const { actions } = utilsSlice;

export const utilsEpics = [
  defineEpic('startUtils', sessionStarted, 'latest', () => {
    // Created at the start, since it deletes the person's files at the end of the session, also those of earlier
    // starts.
    FileSystemService.getInstance();
    const { chosen: lang } = languageRecord.get();
    return [actions.storeLocalLanguage({ lang }), actions.startInternetConnectionCheck()];
  }),
  ...connectivityEpics,
  ...deviceEpics,
  ...contentEpics,

  /**
   * The translations manage the app's language. This passes the person's choice to them, and stores the language that is
   * really used.
   */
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
