import { useAppSelector } from '@/app/core/hooks';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useDelayLeft, useMinutesLeft } from '@/appliances/hooks/useMinutesLeft';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { activityTime, isRunningPhase } from './model/activityTime';
import type { CardLineProps } from './model/cardLines';

const { getCommandsOf, getStatusOf } = appliancesSlice.selectors;

/** The countdown to the end of an appliance's program, or to its start. */
export function useApplianceActivityTime({ macAddress }: Pick<CardLineProps, 'macAddress'>) {
  const phase = useAppSelector((state) => getStatusOf(state, macAddress));
  // Only a scheduled start needs the dictionary. Other cards don't subscribe to it, so they don't re-render.
  const commands = useAppSelector((state) => (phase === 'SCHEDULED' ? getCommandsOf(state, macAddress) : undefined));
  const minutesLeft = useMinutesLeft(isRunningPhase(phase), macAddress);
  const delayLeft = useDelayLeft(macAddress);
  const timer = useFromAppliance(
    (appliance) => appliance && activityTime(appliance, { phase, minutesLeft, delayLeft, commands }),
    macAddress,
  );
  return { timer };
}
