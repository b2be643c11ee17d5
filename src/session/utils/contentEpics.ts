/*
 * Connects actions with the cloud services and puts the answers into the state. Most entries name
 * the action, the call and how its answer becomes the next action. Two differ: one turns pending
 * actions into notices, the other sends the log and reports the outcome as a notice.
 */
import { firstValueFrom, from, map } from 'rxjs';
import { authSlice } from '@/account/state/authSlice';
import { defineEpic } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { LoggerService } from '@/app/core/LoggerService';
import { requestEpic } from '@/app/frame/requestEpic';
import { getDeviceLang, LocalLanguageCode } from '@/app/frame/translations/deviceLanguage';
import { UiType } from '@/notifications/model/Notice';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { httpClients } from '@/services/httpClients';
import { UserAction } from '@/services/model/utilsRecords';
import { utilsSlice } from '@/services/state/utilsSlice';

const { actions, selectors } = utilsSlice;
const { storeActiveNotification } = notificationsSlice.actions;
const { configMicroservice, userMicroservice, utilityMicroService } = httpClients;

/** Sends the log of a signed-in person, and tells whether it was. With `endsLog` the log is emptied afterwards. */
async function sendLog(sfPersonAccountId: string | null | undefined, endsLog: boolean): Promise<boolean> {
  const log = LoggerService.getInstance();
  if (!log.getCustomLoggerEnabled() || !sfPersonAccountId) {
    // Nothing can be sent in this case, so the logger instance is dropped, whatever `endsLog`
    // says.
    LoggerService.destroyInstance();
    logger.log('[sendLogsFileEpic] service not enabled or account not logged');
    return false;
  }
  // If no file could be created, the instance is kept, unlike above.
  if (!(await log.createFile(sfPersonAccountId))) {
    logger.log('[sendLogsFileEpic] exit without send logging session');
    return false;
  }
  // Rejects if the request fails, so the log isn't emptied before it has been sent. The epic then
  // reports the failure through `onFailure`.
  await firstValueFrom(utilityMicroService.sendLogFile());
  if (endsLog) LoggerService.destroyInstance();
  logger.log('[sendLogsFileEpic] end of file submission');
  return true;
}

const tellOfLog = (isSent: boolean) =>
  storeActiveNotification({ type: 'LOG', message: isSent ? 'PROFILE.LOG_SENT' : 'NOTICES.CENTRE.NOT_CHANGED' });

/** What the cloud knows of the person and of what surrounds their appliances. */
export const contentEpics = [
  requestEpic('retrieveWeatherForecastEpic', {
    on: actions.retrieveWeatherForecast,
    order: 'inTurn',
    call: (macAddress) => utilityMicroService.retrieveWeatherForecast(macAddress, LocalLanguageCode),
    // The address comes from the request, so each forecast is stored under the appliance it was
    // fetched for.
    store: ({ payload: response }, macAddress) => actions.setWeatherForecast({ macAddress, response }),
    failureText: 'Uncaught error in epic retrieve-weather:',
  }),

  /** The phone's language comes first in the list, as the system's choice. */
  requestEpic('fetchLanguagesListEpic', {
    on: actions.fetchLanguagesList,
    call: () => configMicroservice.fetchLanguagesList(),
    store: (languages) => {
      const code = getDeviceLang('shrunk');
      // An answer that isn't a list empties the stored one, without even the system's entry.
      if (!Array.isArray(languages)) return actions.storeLanguagesList([]);
      // The phone's language is taken out so that it isn't listed twice: with `de` on the phone,
      // en, de, it becomes System (de), en, it.
      const others = languages.filter((language) => language.code !== code);
      return actions.storeLanguagesList([{ name: 'System', code, id: 'system' }, ...others]);
    },
    loader: 'fetchLanguagesList',
  }),

  /** Offers what the person still has to do. When the notice is closed, the action counts as completed. */
  defineEpic('offerPendingActions', actions.setUserActions, 'latest', ({ payload }) =>
    payload
      .filter(({ action }) => Object.hasOwn(UserAction, action))
      .map(({ action }) => storeActiveNotification({ type: action, uiType: UiType.IMMERSIVE_POPUP })),
  ),

  requestEpic('removeCompletedActionsEpic', {
    on: actions.removeCompletedActions,
    call: (completed) => userMicroservice.removeCompletedActions(completed),
    // Takes the first completed action out of the stored ones. Since this dispatches
    // `setUserActions`, `offerPendingActions` runs again: if A of A and B is completed, B is
    // offered next.
    store: (_, { actions: [first] }, state) =>
      actions.setUserActions(selectors.getUserActions(state).filter(({ action }) => action !== first)),
    failureText: 'Uncaught error in epic remove-completed-actions-ts:',
  }),

  requestEpic('retrieveUserProfileEpic', {
    on: actions.retrieveUserProfile,
    call: () => userMicroservice.retrieveUserProfile(),
    store: ({ user }) => actions.setUserProfile(user),
    failureText: 'Uncaught error in epic retrieveUserProfileEpic:',
  }),

  defineEpic(
    'sendLogsFileEpic',
    actions.sendLogsFile,
    'latest',
    ({ payload }, state) =>
      from(sendLog(authSlice.selectors.userInfoData(state)?.sfPersonAccountId, payload)).pipe(map(tellOfLog)),
    { failureText: '[sendLogsFileEpic] error: ', onFailure: () => [tellOfLog(false)] },
  ),
];
