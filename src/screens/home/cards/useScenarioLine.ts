/*
 * Builds a card's line for a program that an inverter preset will start later. The presets come
 * from the energy state, and presetAhead picks the one for this appliance at the moment that
 * useNow hands in.
 */
import { isoDay, timeText, weekdayName, weekdayOf } from '@/app/core/dates';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useNow } from '@/app/core/useNow';
import { presetAhead } from '@/scheduling/delayed-start/model/presetOf';
import { homeClock } from '@/scheduling/model/homeClock';
import { energySlice } from '@/screens/appliance-dashboard/dashboards/energy/state/energySlice';

/** "Solar start Sun 11:00", while the inverter has a program waiting for this appliance and its slot isn't over. */
export function useScenarioLine(macAddress: string) {
  const presets = useAppSelector(energySlice.selectors.getInverterPresets);
  return useNow((moment) => {
    const now = new Date(moment);
    const preset = presetAhead(presets, macAddress, now);
    const { date, start } = preset?.timeSlot ?? {};
    // Without a preset the empty object leaves both undefined, so the card gets no line.
    if (!date || !start) return undefined;
    // The preset's own offset decides which day it is.
    const isToday = date === isoDay(homeClock(preset?.timezoneOffset, now).read(now));
    const day = isToday ? '' : `${weekdayName(weekdayOf(date), 'short')} `;
    return translate('HUBS.CARD.SOLAR_START', { time: day + timeText(start) });
  });
}
