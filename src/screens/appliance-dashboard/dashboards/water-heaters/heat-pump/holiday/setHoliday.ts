import { personalValue } from '@/account/session/personalStorage';
import { isoDay } from '@/app/core/dates';
import type { AppThunk } from '@/app/core/storeHandle';
import { HPWHMachMode } from '@/appliances/model/machineModes';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { definitionValue } from '../../../../model/programFacts';
import { endEnergyPlan } from '../../endEnergyPlan';
import { heaterModesOf } from '../../model/heaterModes';
import { valuesOf } from '../../model/heaterPhaseOf';
import { sendMode } from '../../sendMode';
import { hpwhSlice } from '../../state/hpwhSlice';
import { hasBegun, holidayDates, holidayOf, type HolidayValues } from '../model/holiday';

const { noteHoliday } = hpwhSlice.actions;

type Dates = Pick<HolidayValues, 'vacStartDate' | 'vacEndDate'>;

interface ModeBeforeHoliday extends Dates {
  programName: string;
}

/** By MAC address. It only holds for a holiday with the same dates. */
const modesBeforeHoliday = personalValue<Readonly<Record<string, ModeBeforeHoliday>>>('modesBeforeHoliday');

/** The mode before the reported holiday; '' if that was started on another phone. */
export async function modeBeforeHoliday(macAddress: string, { vacStartDate, vacEndDate }: Dates) {
  const former = (await modesBeforeHoliday.get())?.[macAddress];
  return former?.vacStartDate === vacStartDate && former.vacEndDate === vacEndDate ? former.programName : '';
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
    if (!heater) return;
    const { machMode } = valuesOf(heater);
    const isBeginning = values.holiday === '1';
    const programName = isBeginning
      ? Object.entries(commands?.startProgram ?? {}).find(
          ([, program]) => String(definitionValue(program?.parameters?.machMode)) === HPWHMachMode.VAC,
        )?.[0]
      : values.programName;
    // The programs may not be loaded yet.
    if (!programName || !commands) return;

    if (isBeginning) {
      const { vacStartDate, vacEndDate } = values;
      const present = heaterModesOf(commands).find((mode) => mode.machMode === machMode)?.programName;
      // If only the dates change, the mode before the holiday stays the same.
      const former = { programName: present ?? values.programName, vacStartDate, vacEndDate };
      void modesBeforeHoliday.change((kept) => ({ ...kept, [macAddress]: former }));
      const hasPlan = !!configSlice.selectors.getSmartGridPlan(getState(), macAddress);
      if (present || hasPlan) dispatch(noteHoliday({ macAddress, news: { hasEndedPlan: hasPlan } }));
      dispatch(endEnergyPlan(macAddress));
    }
    dispatch(sendMode(macAddress, { programName, more: holidayDates(values) }));
  };

/**
 * Schedules the dashboard's messages after the heater has started or ended its holiday. One that has ended before its
 * first day leaves nothing to tell but that the energy plan is still off.
 */
export const announceHoliday =
  (macAddress: string): AppThunk =>
  (dispatch, getState) => {
    const heater = appliancesSlice.selectors.getAppliance(getState(), macAddress);
    const values = heater ? valuesOf(heater) : {};
    const { holiday, vacStartDate } = holidayOf(values);
    const isSet = holiday === '1';
    const { start, endDay, hasEndedPlan } = hpwhSlice.selectors.getHoliday(getState(), macAddress);
    // Another phone has set it, as the end of this phone's last one has been told.
    if (!isSet && !endDay) return;
    const news = {
      lastDay: isSet,
      endDay: isSet || hasEndedPlan || hasBegun(start, isoDay(Date.now())),
      sterilisation: isSet && values.sterilizationStatus === '1',
      start: isSet ? vacStartDate : start,
    };
    dispatch(noteHoliday({ macAddress, news }));
  };
