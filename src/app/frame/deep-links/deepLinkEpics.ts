import { switchMap, tap, timer } from 'rxjs';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { sessionStarted } from '@/app/core/session';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { openLinkOfSignIn, openWaitingLink } from './navDeepLink';

/** A sign-in opens the home right after `sessionStarted`; one tick later the link is opened on top of it. */
const later = () => timer(0);

export const deepLinkEpics = [
  defineEpic('openLinkInSession', sessionStarted, 'latest', () => silently(later().pipe(switchMap(openLinkOfSignIn)))),
  defineEpic('openLinkWithAppliances', appliancesSlice.actions.storeAppliances, 'latest', () =>
    silently(later().pipe(tap(openWaitingLink))),
  ),
];
