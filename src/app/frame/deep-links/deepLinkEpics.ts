import { tap, timer } from 'rxjs';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { sessionStarted } from '@/app/core/session';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { openWaitingLink } from './navDeepLink';

/** A sign-in opens the home right after the session has begun; the link comes on top of it. */
const openLater = () => silently(timer(0).pipe(tap(openWaitingLink)));

export const deepLinkEpics = [
  defineEpic('openLinkInSession', sessionStarted, 'latest', openLater),
  defineEpic('openLinkWithAppliances', appliancesSlice.actions.storeAppliances, 'latest', openLater),
];
