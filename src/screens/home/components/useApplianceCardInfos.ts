/*
 * Builds what a home card shows for one appliance, found by its MAC address. The phase comes from
 * the store first and feeds readCard, whose portrait (type and state) settles the working state,
 * and that in turn decides the flag given to useMinutesLeft. Two early returns follow once the
 * hooks have run: contents-only appliances first, then offline ones, so an appliance that is both
 * gets the contents-only card.
 */
import { useAppSelector } from '@/app/core/hooks';
import { hoursAndMinutes } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useMinutesLeft } from '@/appliances/hooks/useMinutesLeft';
import { neverRests, portraitOf } from '@/appliances/components/hero/model/portraitOf';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { isContentsOnly, type Appliance } from '@/appliances/model/Appliance';
import { getAppliancePhase } from '@/appliances/model/phases/getAppliancePhase';
import type { Phase } from '@/appliances/model/phases/Phase';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { Portrait } from '@/media/appliances/model/Drawing';
import { mapPhaseToCardStatus, type WorkingState } from '../model/mapPhaseToCardStatus';

const { getStatusOf } = appliancesSlice.selectors;

export interface ApplianceCardInfos {
  name: string;
  applianceTypeName?: Appliance['applianceTypeName'];
  portrait: Portrait;
  workingState: WorkingState;
  /** What the appliance does, in words. */
  activity: string;
  /** Such as "1h 24m"; nothing when no program runs. */
  timeLeft?: string;
  isOffline: boolean;
  /** The value may be old: the connection to the cloud is down. */
  isStale: boolean;
}

const gone: Portrait = { type: undefined, state: 'offline' };
/**
 * Phases that show no time even when minutes are known. A missing phase is looked up as READY, so
 * it shows none either.
 */
const untimed = new Set(['READY', 'END_MODE', 'ERROR', 'NOTCONNECTED', 'OFF']);

/** What never rests stays calm here, so that a glance at the home finds what has been started. */
function workingStateOf({ type, state }: Portrait, phase: Phase | undefined): WorkingState {
  // Checked first, so that a fault also shows on a type that never rests.
  if (state === 'faulty') return 'danger';
  // A working appliance of a type that never rests is judged by its phase instead of its state.
  return state === 'working' && !neverRests(type) ? 'active' : mapPhaseToCardStatus(phase);
}

const readCard = (appliance: Appliance | undefined, phase: Phase | undefined) => ({
  name: getApplianceLabel(appliance),
  applianceTypeName: appliance?.applianceTypeName,
  hasContentsOnly: isContentsOnly(appliance ?? {}),
  ...(appliance ? portraitOf(appliance, phase) : gone),
});

/** What a card shows of its appliance. A status message that changes none of these values draws nothing anew. */
export function useApplianceCardInfos(macAddress: string): ApplianceCardInfos {
  const phase = useAppSelector((state) => getStatusOf(state, macAddress));
  // The portrait is whatever is left once the three named fields are taken out, so a field added
  // to readCard ends up in it unless it's named here too.
  const { name, applianceTypeName, hasContentsOnly, ...portrait } = useFromAppliance(
    (appliance) => readCard(appliance, phase),
    macAddress,
  );
  const identity = { name, applianceTypeName, portrait };
  const isStale = useAppSelector((state) => liveSlice.selectors.getStaleSince(state) !== null);

  const workingState = workingStateOf(portrait, phase);
  const isOffline = portrait.state === 'offline';
  const minutesLeft = useMinutesLeft(workingState === 'active', macAddress);

  if (hasContentsOnly) {
    // Working state and staleness are fixed here, whatever the portrait and the connection say.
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
  const title = getAppliancePhase(phase, undefined, portrait.type).title ?? 'WASHING_CMD&CTRL.PHASE_READY.TITLE';
  // Zero minutes count as no time, just like a missing value.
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
