/*
 * Turns broker events, dashboard flags and the infusion timer into notices, and follows up on
 * notices that have just been stored. Two epics listen to `storeActiveNotification`, the same
 * action that `popup` creates, so notices made here pass through them too. One may store a fault's
 * notice again later, the other reloads an energy plan.
 */
import { map, takeUntil } from 'rxjs';
import { isFamilyNotice } from '../model/familyNotices';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { NavigationService } from '@/app/core/NavigationService';
import { patience } from '@/app/core/patience';
import { translate } from '@/app/core/translate';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { whenState } from '@/app/core/whenState';
import { mqttEventReceived } from '@/appliances/live/state/mqttSlice';
import { getAllErrorCodes, hasFault } from '@/appliances/model/applianceErrors';
import { masksOf } from '@/appliances/model/getErrorCodes';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { UiType, type Notice } from '../model/Notice';
import { NoticeType } from '../model/NoticeType';
import { readNotice } from '../model/readNotice';
import { isHidden } from '../state/isHidden';
import { modalsSlice } from '../state/modalsSlice';
import { notificationsSlice } from '../state/notificationsSlice';
import { takeInNotice } from '../takeInNotice';

const { storeActiveNotification, storeNotificationInfusionTimerKettle } = notificationsSlice.actions;
const { setDishwasherModal, setOvenModal } = modalsSlice.actions;

/**
 * The keys must match the flags in the modal actions' payloads. A flag that isn't listed gives
 * undefined and is skipped.
 */
const typeOfFlag: Readonly<Record<string, NoticeType | undefined>> = {
  waterDischargeInProgressVisible: NoticeType.WATER_DISCHARGE_IN_PROGRESS,
  waterDischargeFinishedVisible: NoticeType.WATER_DISCHARGE_FINISHED,
  missingSaltWithSensorVisible: NoticeType.MISSING_SALT,
  missingSaltWithoutSensorVisible: NoticeType.MISSING_SALT_WITHOUT_SENSOR,
  missingRinseAidVisible: NoticeType.MISSING_RINSE_AID,
  autoCycleStatistics: NoticeType.AUTO_CYCLE_STATISTICS,
};

/**
 * `more` is spread first, so it can't replace the type or the `uiType`. The latter makes the
 * finder build a popup instead of a toast.
 */
const popup = (type: NoticeType, more: Partial<Notice>) =>
  storeActiveNotification({ ...more, type, uiType: UiType.IMMERSIVE_POPUP });

/** How long after the news of a fault the appliance's report of it may come. */
const REPORT_MS = 60_000;

/** Converts events to notices, which are shown one after the other. */
export const incomingEpics = [
  defineEpic('noticeFromBroker', mqttEventReceived, 'sideBySide', ({ payload: { category, data } }, state) => {
    // Family events are also processed when they contain no notice to show.
    const notice =
      readNotice(data.notice) ?? readNotice(data) ?? readNotice(isFamilyNotice(category) && { type: category });
    // The first successful reading wins: the nested notice, then the data itself, then a bare
    // notice with the event's category, if that is a family's.
    return notice ? takeInNotice(notice, state) : [];
  }),

  /** A fault was hidden, or is in sight, and still lasts. The news of another one may come before its report. */
  defineEpic('tellOtherFault', storeActiveNotification, 'sideBySide', ({ payload: notice }, state) => {
    // Taken when the news arrives. The condition below needs this earlier answer as well as the
    // present one.
    const wasHidden = isHidden(state, notice);
    const isInSight =
      notice.macAddress === appliancesSlice.selectors.getActiveApplianceId(state) &&
      ['ApplianceDashboard', 'ApplianceHelp'].includes(NavigationService.getCurrentRouteName() ?? '');
    // A fault that is neither hidden nor in sight is left to the normal display and needs no
    // second telling.
    if (notice.type !== NoticeType.ERROR || !(wasHidden || isInSight)) return [];
    const applianceIn = (now: AppState) => appliancesSlice.selectors.getAppliance(now, notice.macAddress ?? '');
    const faultsIn = (now: AppState) => getAllErrorCodes(applianceIn(now)).flatMap(masksOf);
    // The faults known at the time of the news, as single masks, because one reported code may
    // stand for several. If A is known, a report of A and B counts as news, while a report of A
    // alone doesn't.
    const known = faultsIn(state);
    const isOther = whenState((now) => {
      const appliance = applianceIn(now);
      // After hiding, a known fault is enough, since its notice was held back. For a fault in
      // sight there must be one more than before.
      const hasMore = wasHidden || faultsIn(now).some((fault) => !known.includes(fault));
      // The appliance must be known and still have a fault: one that has been cleared in the
      // meantime isn't told. While the notice is hidden, the wait goes on.
      return !!appliance && hasFault(appliance) && hasMore && !isHidden(now, notice);
    });
    // If the condition isn't met before `patience` ends the wait, nothing is stored. A notice
    // stored here comes back to this epic, which then reads `known` anew, so the faults already
    // reported don't set off another round by themselves.
    return untilSessionEnds(
      isOther.pipe(
        takeUntil(patience(REPORT_MS)),
        map(() => storeActiveNotification(notice)),
      ),
    );
  }),

  /** Loads the plan again: an appliance that has missed it would still be shown as scheduled. */
  defineEpic('checkMissedPlan', storeActiveNotification, 'sideBySide', ({ payload: { type, macAddress } }, state) => {
    if (type !== NoticeType.ENERGY_PLAN_MISSED || !macAddress) return [];
    // The request needs the provider, which is known only from options loaded earlier. Without
    // them nothing is reloaded.
    const provider = configSlice.selectors.getAllSmartGridOptions(state)?.[macAddress]?.provider;
    return provider ? [configSlice.actions.retrieveSmartGridOptions({ macAddress, provider })] : [];
  }),

  /** Dashboards set these flags for the open appliance. The popup resets them. */
  defineEpic<ReturnType<typeof setOvenModal | typeof setDishwasherModal>>(
    'noticeFromFlag',
    [setOvenModal, setDishwasherModal],
    'sideBySide',
    ({ payload }, state) => {
      // Turns null into undefined, which the notice's optional address accepts.
      const macAddress = appliancesSlice.selectors.getActiveApplianceId(state) ?? undefined;
      // One payload may raise several notices, in the order of its keys. With
      // `missingRinseAidVisible: true` and `autoCycleStatistics: false` it's just
      // MISSING_RINSE_AID. Resetting a flag to false gives none, so the popup's reset doesn't
      // raise it again.
      return Object.entries(payload).flatMap(([flag, isVisible]) => {
        const type = isVisible ? typeOfFlag[flag] : undefined;
        return type ? [popup(type, { macAddress })] : [];
      });
    },
  ),

  defineEpic('noticeFromInfusion', storeNotificationInfusionTimerKettle, 'sideBySide', ({ payload }) => [
    popup(NoticeType.INFUSION_TIMER, {
      macAddress: payload.applianceID,
      message: translate('NOTICES.INFUSION', { recipeTitle: payload.recipeTitle }),
    }),
  ]),
];
