import { distinctUntilChanged, filter, map, Observable, switchMap } from 'rxjs';
import { personalValue } from '@/account/session/personalStorage';
import { authSlice } from '@/account/state/authSlice';
import { defineEpic } from '@/app/core/defineEpic';
import { onSpeak, spokenLanguage } from '@/app/core/translate';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { userLanguage } from '@/app/frame/model/userLanguage';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { requestEpic } from '@/app/frame/requestEpic';
import { httpClients } from '@/services/httpClients';

const { setUserLanguage } = authSlice.actions;

/** What this device has told the cloud last. */
const told = personalValue<string>('toldLanguage');

/** The app's language now, and each to which it changes: by a choice, or with the phone's. */
const spoken$ = new Observable<string>((subscriber) => {
  const tell = () => subscriber.next(spokenLanguage());
  tell();
  return onSpeak(tell);
}).pipe(distinctUntilChanged());

export const settingsEpics = [
  /** The cloud writes its messages to the person in the app's language. */
  defineEpic('tellLanguage', sessionSlice.actions.homeShown, 'latest', (_, state) => {
    if (!authSlice.selectors.isLoggedIn(state) || demoSlice.selectors.getIsDemoMode(state)) return [];
    const changed$ = spoken$.pipe(
      map((language) => userLanguage[language.toUpperCase()] ?? language),
      switchMap(async (language) => ({ language, isNews: (await told.get()) !== language })),
      filter(({ isNews }) => isNews),
    );
    return untilSessionEnds(changed$.pipe(map(({ language }) => setUserLanguage(language))));
  }),

  requestEpic('setUserLanguage', {
    on: setUserLanguage,
    call(language) {
      // Without an answer nobody knows which language the cloud has.
      void told.set(undefined);
      return httpClients.authMicroservice.setUserLanguage({ userLanguage: language });
    },
    store: (_, language) => void told.set(language),
    failureText: '[ERROR in SET_USER_LANGUAGE epic]',
  }),
];
