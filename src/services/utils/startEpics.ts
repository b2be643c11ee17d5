import { defineEpic } from '@/app/core/defineEpic';
import { sessionStarted } from '@/app/core/session';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { languageRecord } from '@/app/frame/translations/languageRecord';
import { utilsSlice } from '../state/utilsSlice';

const { actions } = utilsSlice;

export const utilsStartEpics = [
  defineEpic('startUtils', sessionStarted, 'latest', () => {
    // It forgets the person's files when the session ends, also those of an earlier start.
    FileSystemService.getInstance();
    const { chosen: lang } = languageRecord.get();
    return [actions.storeLocalLanguage({ lang }), actions.startInternetConnectionCheck()];
  }),
];
