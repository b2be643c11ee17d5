import { useAppSelector } from '@/app/core/hooks';
import { hoursAndMinutes } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { useNow } from '@/app/core/useNow';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { isContentsOnly } from '@/appliances/model/Appliance';
import { getAppliancePhase } from '@/appliances/model/phases/getAppliancePhase';
import { minutesLeftNow } from '@/appliances/model/phases/minutesLeft';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { mapPhaseToCardStatus, type WorkingState } from '../model/mapPhaseToCardStatus';

const { getAppliance, getStatusOf } = appliancesSlice.selectors;

export interface ApplianceCardInfos {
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

/**
 * What a card shows of its appliance. Each value is selected for itself, so that a status message which changes none
 * of them draws nothing anew.
 */
export function useApplianceCardInfos(macAddress: string): ApplianceCardInfos {
  const phase = useAppSelector((state) => getStatusOf(state, macAddress));
  const type = useAppSelector((state) => getAppliance(state, macAddress)?.applianceTypeName);
  const hasContentsOnly = useAppSelector((state) => isContentsOnly(getAppliance(state, macAddress) ?? {}));
  const isConnected = useAppSelector(
    (state) => getAppliance(state, macAddress)?.connectionStatus?.category === 'CONNECTED',
  );
  const isStale = useAppSelector((state) => liveSlice.selectors.getStaleSince(state) !== null);
  const hours = useAppSelector((state) => getAppliance(state, macAddress)?.lastShadow?.parameters?.remainingTimeHH);
  const minutes = useAppSelector((state) => getAppliance(state, macAddress)?.lastShadow?.parameters?.remainingTimeMM);

  const workingState = mapPhaseToCardStatus(phase);
  const isOffline = !isConnected && !hasContentsOnly;
  const minutesLeft = useNow((now) =>
    minutesLeftNow({ remainingTimeHH: hours, remainingTimeMM: minutes }, { isRunning: workingState === 'active', now }),
  );

  if (hasContentsOnly) {
    return { workingState: 'default', activity: translate('HUBS.CARD.CONTENTS_ONLY'), isOffline, isStale: false };
  }
  if (isOffline)
    return { workingState: 'disabled', activity: translate('MY_APPLIANCES.DASHBOARD.OFFLINE'), isOffline, isStale };
  const title = getAppliancePhase(phase, undefined, type).title ?? 'WASHING_CMD&CTRL.PHASE_READY.TITLE';
  const hasTime = Boolean(minutesLeft) && !untimed.has(phase ?? 'READY');
  return {
    workingState,
    activity: translate(title),
    timeLeft: hasTime ? hoursAndMinutes(minutesLeft!) : undefined,
    isOffline,
    isStale,
  };
}
