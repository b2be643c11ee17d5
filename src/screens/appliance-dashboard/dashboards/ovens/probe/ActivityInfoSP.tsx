/*
 * Chooses the activity line for a stand-alone probe from its status in the store. The status picks
 * one of four prepared activities, and `ActivityLine` draws it. The look's text and the goal,
 * written in the probe's own temperature scale, matter only during cooking.
 */
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { ActivityLine } from '@/screens/home/cards/ActivityLine';
import { says, fault, type Activity } from '@/screens/home/cards/model/Activity';
import type { CardLineProps } from '@/screens/home/cards/model/cardLines';
import { useProbeLook } from './components/useProbe';
import type { StandAloneProbeStatus } from './model/Probe';
import { probeTemperatureText } from './model/temperatures';
import { probeSelectors } from './state/accessoriesSlice';

const { getCookingOf, getProbeSettingsOf, getProbeStatusOf } = probeSelectors;

export function ActivityInfoSP({ macAddress: id }: Pick<CardLineProps, 'macAddress'>) {
  const probeStatus = useAppSelector((state) => getProbeStatusOf(state, id));
  const scale = useAppSelector((state) => getProbeSettingsOf(state, id).temperatureScale);
  // Undefined while nothing is cooking. The goal text is built all the same, but only the
  // `COOKING` line uses it.
  const goalTemperature = useAppSelector((state) => getCookingOf(state, id)?.targetTemperature);
  const { text } = useProbeLook(id);
  const goal = translate('SP.CARD.GOAL', { temperature: probeTemperatureText(goalTemperature, scale) });
  // The record type demands an entry for each status, so a new status does not compile until it
  // has a line here.
  const lines: Record<StandAloneProbeStatus, Activity> = {
    COOKING: says(text, goal),
    NO_ACTIVITY: says('ACCESSORY.ITEMS_GROUP.NO_ACTIVITIES'),
    DISCONNECTED: says('MY_APPLIANCES.DASHBOARD.OFFLINE'),
    ERROR: fault(),
  };
  return <ActivityLine {...lines[probeStatus]} />;
}
