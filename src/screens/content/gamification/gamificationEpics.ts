/*
 * Turns the two gamification request actions into calls to the microservice and their answers into
 * store actions. Each call sends the partner with a country and a language read from the state at
 * that moment. A failure is logged and stored as well, so the pages can tell it from an answer
 * that is still awaited. `untilSessionEnds` closes both chains.
 */
import type { Action } from '@reduxjs/toolkit';
import { catchError, map, of } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { userLanguage } from '@/app/frame/model/userLanguage';
import { currentLanguage } from '@/session/configuration/currentLanguage';
import { httpClients } from '@/services/httpClients';
import { utilsSlice } from '@/services/state/utilsSlice';
import { gamificationSlice } from './state/gamificationSlice';

const { actions } = gamificationSlice;
const { getJWTCountry, userLocalLanguage } = utilsSlice.selectors;
const { gamificationMicroservice: client } = httpClients;

/**
 * Without a country in the state it sends 'IT', and a language that `userLanguage` doesn't list
 * becomes 'en_GB'.
 */
const whereabouts = (state: AppState, language: string) => ({
  country: (getJWTCountry(state) || 'it').toUpperCase(),
  language: userLanguage[language.toUpperCase()] ?? 'en_GB',
});

/**
 * `catchError` needs an observable to go on with, hence `of`. It's used inside each call's own
 * pipe, so an error ends that call and the epic still hears the next action.
 */
function failed(epic: string, error: unknown, action: Action) {
  logger.error(`error in ${epic}`, error);
  return of(action);
}

const LINK = 'retrieveGamificationUserLinkEpic';
const STATISTICS = 'retrieveGamificationUserStatisticsEpic';

export const gamificationEpics = [
  defineEpic(LINK, actions.retrieveGamificationUserLink, 'latest', ({ payload: partner }, state) =>
    client
      .retrieveGamificationUserLink(partner, whereabouts(state, userLocalLanguage(state) || currentLanguage()))
      .pipe(
        map(({ data }) => actions.storeGamificationUserLink(data ?? undefined)),
        catchError((error: unknown) =>
          failed(LINK, error, actions.storeGamificationUserLink({ link: '', expiresAt: '', error })),
        ),
        untilSessionEnds,
      ),
  ),
  defineEpic(STATISTICS, actions.retrieveGamificationUserStatistics, 'latest', ({ payload: partner }, state) =>
    client.retrieveGamificationUserStatistics(partner, whereabouts(state, currentLanguage())).pipe(
      map(({ data }) => actions.storeGamificationUserStatistics({ ...data, error: null })),
      catchError((error: unknown) =>
        failed(STATISTICS, error, actions.storeGamificationUserStatistics({ url: '', found: false, error })),
      ),
      untilSessionEnds,
    ),
  ),
];
