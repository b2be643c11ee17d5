import { shallowEqual } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import { hoursAndMinutes } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { useNow } from '@/app/core/useNow';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { isContentsOnly } from '@/appliances/model/Appliance';
import { unitInSight } from '@/appliances/model/laundryUnits';
import { getAppliancePhase } from '@/appliances/model/phases/getAppliancePhase';
import { minutesLeftNow } from '@/appliances/model/phases/minutesLeft';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { mapPhaseToCardStatus, type WorkingState } from '../model/mapPhaseToCardStatus';

const { getAppliance, getStatusOf } = appliancesSlice.selectors;

export interface ApplianceCardInfos {
  name: string;
  applianceTypeName?: string;
  seriesVersion?: string;
  workingState: WorkingState;
  /** What the appliance does, in words. */
  activity: string;
  /** Such as "1h 24m"; nothing when no program runs. */
  timeLeft?: string;
  isOffline: boolean;
  /** The value may be old: the connection to the cloud is down. */
  isStale: boolean;
}

const untimed = new Set(['READY', 'END_MODE', 'ERROR', 'NOTCONNECTED', 'OFF']);

/** Plain values, or parts of the store that stay the same until they change. */
function readCard(state: AppState, macAddress: string) {
  const appliance = getAppliance(state, macAddress);
  const unit = unitInSight(appliance);
  const parameters = appliance?.lastShadow?.parameters;
  return {
    name: getApplianceLabel(appliance),
    applianceTypeName: appliance?.applianceTypeName,
    seriesVersion: appliance?.seriesVersion,
    phase: getStatusOf(state, macAddress),
    hasContentsOnly: isContentsOnly(appliance ?? {}),
    isConnected: appliance?.connectionStatus?.category === 'CONNECTED',
    isStale: liveSlice.selectors.getStaleSince(state) !== null,
    hours: parameters?.[`${unit}remainingTimeHH`],
    minutes: parameters?.[`${unit}remainingTimeMM`],
  };
}

/**
 * What a card shows of its appliance. A status message that changes none of these values draws nothing anew, and with
 * one subscription for each card it costs little in a large home.
 */
export function useApplianceCardInfos(macAddress: string): ApplianceCardInfos {
  const card = useAppSelector((state) => readCard(state, macAddress), shallowEqual);
  const { name, applianceTypeName, seriesVersion, phase, hasContentsOnly, isConnected, isStale, hours, minutes } = card;
  const identity = { name, applianceTypeName, seriesVersion };

  const workingState = mapPhaseToCardStatus(phase);
  const isOffline = !isConnected && !hasContentsOnly;
  const minutesLeft = useNow((now) =>
    minutesLeftNow({ remainingTimeHH: hours, remainingTimeMM: minutes }, { isRunning: workingState === 'active', now }),
  );

  if (hasContentsOnly) {
    return {
      ...identity,
      workingState: 'default',
      activity: translate('HUBS.CARD.CONTENTS_ONLY'),
      isOffline,
      isStale: false,
    };
  }
  if (isOffline) {
    const activity = translate('MY_APPLIANCES.DASHBOARD.OFFLINE');
    return { ...identity, workingState: 'disabled', activity, isOffline, isStale };
  }
  const title = getAppliancePhase(phase, undefined, applianceTypeName).title ?? 'WASHING_CMD&CTRL.PHASE_READY.TITLE';
  const hasTime = Boolean(minutesLeft) && !untimed.has(phase ?? 'READY');
  return {
    ...identity,
    workingState,
    activity: translate(title),
    timeLeft: hasTime ? hoursAndMinutes(minutesLeft!) : undefined,
    isOffline,
    isStale,
  };
}
