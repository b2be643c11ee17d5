import { dateOf, isoDay, timeText, weekdayName, weekdayOf } from '@/app/core/dates';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useNow } from '@/app/core/useNow';
import { presetOf } from '@/scheduling/delayed-start/model/presetOf';
import { energySlice } from '@/screens/appliance-dashboard/dashboards/energy/state/energySlice';

/** "Solar start Sun 11:00", while the inverter has a program waiting for this appliance and its slot isn't over. */
export function useScenarioLine(macAddress: string) {
  const preset = useAppSelector((state) => presetOf(energySlice.selectors.getInverterPresets(state), macAddress));
  return useNow((now) => {
    const { date, start, end } = preset?.timeSlot ?? {};
    if (!preset?.isActive || !date || !start || !(now < dateOf(`${date}T${end}`).getTime())) return undefined;
    const day = date === isoDay(now) ? '' : `${weekdayName(weekdayOf(date), 'short')} `;
    return translate('HUBS.CARD.SOLAR_START', { time: day + timeText(start) });
  });
}
