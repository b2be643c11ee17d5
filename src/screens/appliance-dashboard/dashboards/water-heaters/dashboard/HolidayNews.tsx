import { useEffect } from 'react';
import { isoDay } from '@/app/core/dates';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useNow } from '@/app/core/useNow';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { DuePopup } from '../../../components/DuePopup';
import { announceHoliday } from '../heat-pump/holiday/setHoliday';
import { earliestEnd, hasBegun, holidayOf } from '../heat-pump/model/holiday';
import { valuesOf } from '../model/heaterPhaseOf';
import { modeOfCode } from '../model/modes';
import { hpwhSlice } from '../state/hpwhSlice';
import { holidayPopups } from './holidayPopups';

/** Shows the messages about a heater's holiday. */
export function HolidayNews({ macAddress }: { macAddress: string }) {
  const dispatch = useAppDispatch();
  const today = useNow((now) => isoDay(now));
  const { start, end, hasEndedPlan, ...untold } = useAppSelector((state) =>
    hpwhSlice.selectors.getHoliday(state, macAddress),
  );
  const hasPlan = useAppSelector((state) => !!configSlice.selectors.getSmartGridPlan(state, macAddress));
  const holiday = useFromAppliance((heater) => holidayOf(valuesOf(heater), today), macAddress);
  const isAway = holiday.holiday === '1';
  const isLive = useAppSelector(liveSlice.selectors.isLive);
  // It only counts as back while the heater is connected, as its last report may be outdated.
  const hasOtherMode = useFromAppliance((heater) => {
    if (heater?.connectionStatus?.category !== 'CONNECTED') return false;
    const { machMode, vacEndDate = '' } = valuesOf(heater);
    const mode = modeOfCode('HW', machMode);
    // Until its last day, stored values may be those from before the first one, or from before it was set.
    return !!mode && mode !== 'VAC_MODE' && (isLive || (vacEndDate <= today && end <= today));
  }, macAddress);
  const isBack = hasOtherMode && !isAway;
  // Another mode or a schedule has ended it before its first day. Stored values may be those from before it was set.
  const isCancelled = isLive && untold.endDay && isBack && !hasBegun(start, today);
  useEffect(() => {
    if (isCancelled) dispatch(announceHoliday(macAddress));
  }, [isCancelled, dispatch, macAddress]);
  const facts = {
    ...untold,
    macAddress,
    isAway,
    isBack,
    hasBegun: hasBegun(start, today),
    endsTomorrow: holiday.vacStartDate < today && holiday.vacEndDate <= earliestEnd(today),
    lacksPlan: hasEndedPlan && !hasPlan,
    dispatch,
  };
  return holidayPopups.map((popup) => <DuePopup key={popup.id} popup={popup} facts={facts} />);
}
