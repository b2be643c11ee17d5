import type { Action } from '@reduxjs/toolkit';
import { switchMap, tap, timer } from 'rxjs';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { sessionStarted } from '@/app/core/session';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { openLinkOfSignIn, openWaitingLink } from './navDeepLink';

const { storeAppliances, setHomeInitialised } = appliancesSlice.actions;

/** A sign-in opens the home right after `sessionStarted`; one tick later the link is opened on top of it. */
const later = () => timer(0);

export const deepLinkEpics = [
  defineEpic('openLinkInSession', sessionStarted, 'latest', () => silently(later().pipe(switchMap(openLinkOfSignIn)))),
  defineEpic<Action>('openWaitingLink', [storeAppliances, setHomeInitialised], 'latest', () =>
    silently(later().pipe(tap(openWaitingLink))),
  ),
];
