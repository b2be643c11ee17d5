/*
 * Turns a maintenance counter that has run out into a notice and sends it to the people of the
 * appliance, except those who have turned `warnings` off. `noticeOf` prefers a ready-made sample
 * and otherwise builds a notice from the tables by counter and appliance type.
 */
import type { CounterName } from '@/appliances/maintenance/model/ApplianceMaintenance';
import type { Notice } from '@/notifications/model/Notice';
import { noticeActionTypes } from '@/notifications/model/NotificationAction';
import { sampleNotice } from '@/services/clients/sampleNotices';
import type { HomeAppliance } from '../appliances/HomeAppliance';
import type { Cloud } from '../Cloud';
import { plans } from '../upkeep/plans';
import { sendNotice } from './sendNotice';

const titles: Record<string, string | undefined> = {
  drumCleaning: 'Time to clean the drum',
  drawerCleaning: 'Time to clean the detergent drawer',
  limestoneCleaning: 'Time to descale',
  descalingCounter: 'Time to descale',
  filterCleaning: 'Time to clean the filter',
  carbonFilter: 'Time for a new carbon filter',
  waterFilter: 'Time for a new water filter',
  serviceCounter: 'Time for a service',
};

/**
 * By appliance type. A type without an entry gets a cancel button that has no action.
 */
const delays: Record<string, string | undefined> = {
  HO: noticeActionTypes.START_FILTER_CLEAN_CLAIM_HOOD,
  CVC: noticeActionTypes.START_FILTER_CLEAN_CLAIM_CVC,
  AC: noticeActionTypes.START_FILTER_CLEAN_CLAIM_CAC,
};

/**
 * The order of the checks matters: spray arms are recognised by counter alone, then an oven gets
 * its cleaning notice for any other counter.
 */
function noticeOf({ macAddress, record: { applianceTypeName: type } }: HomeAppliance, counter: string): Notice {
  if (counter === 'sprayArmsCleaning') return sampleNotice('sprayArms', macAddress);
  if (type === 'OV') return sampleNotice('ovenCleaning', macAddress);
  // The same counter on a hood (`HO`) passes this check and gets the built notice, whose cancel
  // action carries the event `filterCleaningDelayed`.
  if (counter === 'filterCleaning' && ['WM', 'WD', 'TD', 'DW'].includes(type))
    return sampleNotice('filter', macAddress);
  const actionName = delays[type];
  const actionData = { applianceId: macAddress, eventName: `${counter}Delayed` };
  return {
    type: 'MAINTENANCE_DUE',
    unit: plans[type]?.[counter as CounterName]?.unit,
    title: titles[counter] ?? 'Time for some care',
    message: 'A few minutes now keep {{applianceName}} working well.',
    confirmLabel: 'See what to do',
    confirmAction: { type: 'IN_APP_SCREEN', screen: 'Maintenance' },
    cancelLabel: 'GLOBALS.GENERAL.WILL_DO_LATER',
    cancelAction: actionName ? { type: 'REDUX_ACTION', actionName, actionData } : undefined,
  };
}

/** Tells the people of an appliance that the care which a counter stands for is due. */
export const counterRanOut = (cloud: Cloud, appliance: HomeAppliance, counter: string) =>
  sendNotice(cloud, appliance, noticeOf(appliance, counter), 'warnings');
