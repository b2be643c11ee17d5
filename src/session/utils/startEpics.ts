import { defineEpic } from '@/app/core/defineEpic';
import { sessionStarted } from '@/app/core/session';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { languageRecord } from '@/app/frame/translations/languageRecord';
import { utilsSlice } from '@/services/state/utilsSlice';

const { actions } = utilsSlice;

export const utilsStartEpics = [
  defineEpic('startUtils', sessionStarted, 'latest', () => {
    // Created at the start, since it deletes the person's files at the end of the session, also those of earlier
    // starts.
    FileSystemService.getInstance();
    const { chosen: lang } = languageRecord.get();
    return [actions.storeLocalLanguage({ lang }), actions.startInternetConnectionCheck()];
  }),
];
