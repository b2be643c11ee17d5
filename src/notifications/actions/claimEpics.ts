/*
 * Turns the actions behind the buttons of cleaning notices into requests to the cloud. Each epic
 * names its actions in `on` and makes the request in `call`; where the answer matters, `store`
 * receives it, together with the action's payload. Reports about a cleaning share one pair of
 * these functions, while the other epics also open a page or bring the maintenance data up to
 * date.
 */
import type { AppState } from '@/app/core/AppState';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { timeZone } from '@/app/core/timeZone';
import { translate } from '@/app/core/translate';
import { openFromOutside } from '@/app/frame/navigation/openFromOutside';
import { requestEpic } from '@/app/frame/requestEpic';
import { maintenanceSlice } from '@/appliances/maintenance/state/maintenanceSlice';
import { isCVC } from '@/appliances/model/ApplianceType';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { httpClients } from '@/services/httpClients';
import type { Claim } from '../state/noticeRequests';
import { notificationsSlice } from '../state/notificationsSlice';
import { isOpenFor, openPageOf } from './openPage';

const { actions } = notificationsSlice;
const { retrieveMaintenance, setHasChangeFailed } = maintenanceSlice.actions;
const { getAppliance } = appliancesSlice.selectors;
const { cronMicroservice, utilityMicroService } = httpClients;

/** Sends the person's response to the cloud. */
const reported = (operation: 'startOVCleanClaim' | 'startFilterCleanClaimHood') => ({
  // The appliance's id doubles as its MAC address. The serial number is looked up in the state at
  // the time of the call; for an appliance that isn't there it's undefined, and the call is made
  // all the same.
  call: ({ applianceId, eventName }: Claim, state: AppState) =>
    utilityMicroService[operation]({
      timeZone: timeZone(),
      serialNumber: getAppliance(state, applianceId)?.serialNumber,
      macAddress: applianceId,
      name: eventName,
    }),
  // The answer is only logged: the empty list means that no action follows from it.
  store(answer: unknown, { eventName }: Claim) {
    logger.log(`${eventName} EVENT [ACCEPTED] :`, answer);
    return [];
  },
});

/** Handles the buttons of the notice "it's time to clean". */
export const claimEpics = [
  requestEpic('startOvCleanClaimDelayedEpic', {
    on: actions.ovTimeToCleanDelayed,
    ...reported('startOVCleanClaim'),
    failureText: 'Uncaught error in epic ov-time-to-clean-delayed.epic:',
  }),
  requestEpic('startFilterCleanClaimCvcEpic', {
    on: [actions.startFilterCleanClaimCvc, actions.startMotorFilterClaimCvc],
    ...reported('startFilterCleanClaimHood'),
    failureText: 'Uncaught error in epic startFilterCleanClaimCvcEpic:',
  }),
  requestEpic('startFilterCleanClaimHoodEpic', {
    on: actions.startFilterCleanClaimHood,
    ...reported('startFilterCleanClaimHood'),
    failureText: 'Uncaught error in epic send-cleaning-hood-event.epic:',
  }),
  requestEpic('startFilterCleanClaimCACEpic', {
    on: actions.startFilterCleanClaimCac,
    ...reported('startFilterCleanClaimHood'),
  }),

  requestEpic('startOvCleanClaimConfirmedEpic', {
    on: actions.ovTimeToCleanConfirmed,
    // `||` rather than `??` makes an empty section name fall back to `cleaningCounter` too. The
    // type sent here comes from the state, whereas `store` chooses the page by the type in the
    // payload.
    call: ({ applianceId, maintenanceSectionName }, state) =>
      utilityMicroService.startOVCleanClaimConfirmed({
        macAddress: applianceId,
        applianceType: getAppliance(state, applianceId)?.applianceTypeName,
        counterName: maintenanceSectionName || 'cleaningCounter',
      }),
    // Navigation happens here and not in `call`, so the page opens only once the cloud has
    // answered.
    store(answer, subject, state) {
      const { applianceId, series, applianceTypeFromPayload } = subject;
      logger.log(answer);
      // The parameters sit one level down, in `navParams`. For a CVC this whole object is nested
      // again, so that screen finds the id under `navigationPayload.navParams.applianceId`.
      const navigationPayload = { navParams: { applianceId, series, applianceTypeFromPayload } };
      // Other types leave through `openPageOf`, whose result becomes that of `store`. A CVC has
      // its maintenance screen inside the dashboard with tabs, so the code below navigates to the
      // dashboard and names the inner screen; no action is left to return.
      if (!isCVC(applianceTypeFromPayload)) return openPageOf(state, subject, Screen.Maintenance, navigationPayload);
      NavigationService.navigate(Screen.ApplianceDashboardWithTab, {
        macAddress: applianceId,
        screen: Screen.MaintenanceCVC,
        params: { navigationPayload },
      });
      return [];
    },
    failureText: 'Uncaught error in epic ov-time-to-clean-confirmed.epic:',
  }),

  requestEpic('startFilterCleanClaimEpic', {
    on: actions.startFilterCleanClaim,
    // Opens the tutorial before the request is made, so the person doesn't wait for the cloud.
    // Without a tutorial or a screen, or when `isOpenFor` declines, no page opens, but the
    // deletion is still requested.
    call(subject, state) {
      const { applianceId, tutorial, screen, title } = subject;
      const header = translate('WASHING_CMD&CTRL.FILTER_CLEANING.HEADER');
      if (tutorial && screen && isOpenFor(state, subject))
        openFromOutside(screen, { applianceId, tutorial, title, header });
      return cronMicroservice.deleteFilterClean({ macAddress: applianceId });
    },
  }),
  requestEpic('startFilterCleanCompleteClaimEpic', {
    on: actions.startFilterCleanCompletedClaim,
    call: ({ applianceId }) => cronMicroservice.deleteFilterCleanComplete({ macAddress: applianceId }),
    // Fetches the maintenance data again after the deletion, so that the state doesn't keep
    // showing what the cloud has just dropped.
    store: (_, { applianceId }) => retrieveMaintenance(applianceId),
    // Records the failure for this one appliance, under its MAC address; the data isn't fetched
    // again in this case.
    onFailure: (_, { applianceId }) => [setHasChangeFailed({ macAddress: applianceId, value: true })],
  }),
];
