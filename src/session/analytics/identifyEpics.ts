import { authSlice } from '@/account/state/authSlice';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { UsabillaService } from '@/app/frame/analytics/UsabillaService';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { checkAndUpdateFirebaseUserId, keepLoggerConfig } from './checkAndUpdateFirebaseUserId';

export const identifyEpics = [
  defineEpic('identifyPerson', sessionSlice.actions.homeShown, 'latest', (_, state) => {
    const id = authSlice.selectors.userInfoData(state)?.sfPersonAccountId;
    return id ? silently(keepLoggerConfig(id).then(checkAndUpdateFirebaseUserId)) : [];
  }),

  defineEpic('startFeedback', sessionSlice.actions.homeShown, 'latest', () => {
    UsabillaService.init();
    return [];
  }),
];
