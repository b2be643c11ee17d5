import { concat, finalize, NEVER } from 'rxjs';
import { authSlice } from '@/account/state/authSlice';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { UsabillaService } from '@/app/frame/analytics/UsabillaService';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { checkAndUpdateFirebaseUserId, forgetPerson, keepLoggerConfig } from './checkAndUpdateFirebaseUserId';

export const identifyEpics = [
  defineEpic('identifyPerson', sessionSlice.actions.homeShown, 'latest', (_, state) => {
    const id = authSlice.selectors.userInfoData(state)?.sfPersonAccountId;
    if (!id) return [];
    const known = keepLoggerConfig(id).then(checkAndUpdateFirebaseUserId);
    return silently(untilSessionEnds(concat(known, NEVER)).pipe(finalize(() => void forgetPerson())));
  }),

  defineEpic('startFeedback', sessionSlice.actions.homeShown, 'latest', () => {
    UsabillaService.init();
    return [];
  }),
];
