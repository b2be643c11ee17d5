/*
 * Draws the activity line of a probe's card: the probe's status in the store picks one of four
 * prepared lines.
 */
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { ActivityLine } from '@/screens/home/cards/ActivityLine';
import { says, fault, type Activity } from '@/screens/home/cards/model/Activity';
import type { CardLineProps } from '@/screens/home/cards/model/cardLines';
import { probeSlice, StandAloneProbeStatus } from './state/probeSlice';

const { getAllProbeLastCommands, getAllProbeStatus } = probeSlice.selectors;

const USUAL_GOAL = 60;

export function ActivityInfoSP({ macAddress }: CardLineProps) {
  // Statuses and commands are looked up by the appliance's id, with the MAC address in its place
  // when there is none.
  const id = useFromAppliance((probe) => probe?.id ?? macAddress, macAddress);
  const probeStatus = useAppSelector((state) => getAllProbeStatus(state)[id] ?? StandAloneProbeStatus.NO_ACTIVITY);
  // Without a known target in the first of the last commands, the goal shown is 60.
  const goalTemperature = useAppSelector(
    (state) => getAllProbeLastCommands(state)[id]?.[0]?.targetTemperature ?? USUAL_GOAL,
  );
  // The Record type makes a new status without a line fail to compile.
  const lines: Record<StandAloneProbeStatus, Activity> = {
    COOKING: says('SP.CARD.COOKING', translate('SP.CARD.GOAL', { temperature: temperatureText(goalTemperature) })),
    NO_ACTIVITY: says('ACCESSORY.ITEMS_GROUP.NO_ACTIVITIES'),
    DISCONNECTED: says('MY_APPLIANCES.DASHBOARD.OFFLINE'),
    ERROR: fault(),
  };
  return <ActivityLine {...lines[probeStatus]} />;
}
