import { personalValue } from '@/account/session/personalStorage';
import { isoDay } from '@/app/core/dates';
import type { AppThunk } from '@/app/core/storeHandle';
import { numberOf } from '@/app/core/units';
import { HPWHMachMode } from '@/appliances/model/machineModes';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { isHolidayProgram } from '@/scheduling/model/programLists';
import { configSlice } from '@/services/configuration/state/configSlice';
import { endEnergyPlan } from '../../endEnergyPlan';
import { heaterModesOf } from '../../model/heaterModes';
import { valuesOf } from '../../model/heaterPhaseOf';
import { sendMode } from '../../sendMode';
import { hpwhSlice } from '../../state/hpwhSlice';
import { hasBegun, holidayOf, noHoliday, type HolidayValues } from '../model/holiday';

const { noteHoliday } = hpwhSlice.actions;

type Dates = Pick<HolidayValues, 'vacStartDate' | 'vacEndDate'>;
type Mode = Pick<HolidayValues, 'programName' | 'tempSel'>;

/** By MAC address. It only holds for a holiday with the same dates. */
const modesBeforeHoliday = personalValue<Readonly<Record<string, Dates & Partial<Mode>>>>('modesBeforeHoliday');

/** The mode before the reported holiday, and its temperature; '' if that was started on another phone. */
export async function modeBeforeHoliday(macAddress: string, { vacStartDate, vacEndDate }: Dates): Promise<Mode> {
  const former = (await modesBeforeHoliday.get())?.[macAddress];
  const isSame = former?.vacStartDate === vacStartDate && former.vacEndDate === vacEndDate;
  const { programName = '', tempSel = '' } = isSame ? former : {};
  return { programName, tempSel };
}

/**
 * Starts a heater's holiday, or ends it with the selected mode. An energy plan is ended, as it would switch the heater
 * on.
 */
export const setHoliday =
  (macAddress: string, values: HolidayValues): AppThunk =>
  (dispatch, getState) => {
    const heater = appliancesSlice.selectors.getAppliance(getState(), macAddress);
    const commands = appliancesSlice.selectors.getCommandsOf(getState(), macAddress);
    // The programs may not be loaded yet.
    if (!heater || !commands) return;
    const { programName, vacStartDate, vacEndDate } = values;
    const reported = valuesOf(heater);
    const present = heaterModesOf('HW', commands).find(({ machMode }) => machMode === reported.machMode)?.programName;
    // The temperature can be changed until the first day. On holiday, a heater may report another one than its mode's.
    const { tempSel } = present === programName ? reported : values;
    if (values.holiday !== '1') {
      if (programName) dispatch(sendMode(macAddress, { programName, tempSel: numberOf(tempSel), more: noHoliday }));
      return;
    }

    // If only the dates change, the mode before the holiday stays the same.
    const former = present ? { programName: present, tempSel: reported.tempSel } : { programName, tempSel };
    void modesBeforeHoliday.change((kept) => ({ ...kept, [macAddress]: { ...former, vacStartDate, vacEndDate } }));
    const isNew = holidayOf(reported).holiday === '0';
    const hasPlan = !!configSlice.selectors.getSmartGridPlan(getState(), macAddress);
    if (isNew || hasPlan) dispatch(noteHoliday({ macAddress, news: { hasEndedPlan: hasPlan } }));
    dispatch(endEnergyPlan(macAddress));
    const holiday = Object.entries(commands.startProgram ?? {}).find(([, program]) => isHolidayProgram('HW', program));
    // Not every heater has a program for it.
    const more = { onOffStatus: '1', machMode: HPWHMachMode.VAC, vacStartDate, vacEndDate };
    dispatch(sendMode(macAddress, { programName: holiday?.[0], more }));
  };

/**
 * Schedules the dashboard's messages after the heater has started or ended its holiday. One that has ended before its
 * first day leaves nothing to tell but that the energy plan is still off.
 */
export const announceHoliday =
  (macAddress: string): AppThunk =>
  (dispatch, getState) => {
    const heater = appliancesSlice.selectors.getAppliance(getState(), macAddress);
    const values = valuesOf(heater);
    const { holiday, vacStartDate, vacEndDate } = holidayOf(values);
    const isSet = holiday === '1';
    const { start, endDay, hasEndedPlan } = hpwhSlice.selectors.getHoliday(getState(), macAddress);
    // Another phone has set it, as the end of this phone's last one has been told.
    if (!isSet && !endDay) return;
    const news = {
      lastDay: isSet,
      endDay: isSet || hasEndedPlan || hasBegun(start, isoDay(Date.now())),
      sterilisation: isSet && values.sterilizationStatus === '1',
      start: isSet ? vacStartDate : start,
      end: vacEndDate,
    };
    dispatch(noteHoliday({ macAddress, news }));
  };
