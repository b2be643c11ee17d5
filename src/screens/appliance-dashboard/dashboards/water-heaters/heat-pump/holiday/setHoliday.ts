import type { AppThunk } from '@/app/core/storeHandle';
import { HPWHMachMode } from '@/appliances/model/machineModes';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { definitionValue } from '../../../../model/programFacts';
import { endEnergyPlan } from '../../endEnergyPlan';
import { heaterModesOf } from '../../model/heaterModes';
import { valuesOf } from '../../model/heaterPhaseOf';
import { sendMode } from '../../sendMode';
import { hpwhSlice } from '../../state/hpwhSlice';
import { holidayDates, holidayOf, type HolidayValues } from '../model/holiday';

const { actions, selectors } = hpwhSlice;

/**
 * Starts a heater's holiday, or returns it to its previous mode. An energy plan is ended, as it would switch the heater
 * on.
 */
export const setHoliday =
  (macAddress: string, values: HolidayValues): AppThunk =>
  (dispatch, getState) => {
    const heater = appliancesSlice.selectors.getAppliance(getState(), macAddress);
    const commands = appliancesSlice.selectors.getCommandsOf(getState(), macAddress);
    if (!heater) return;
    const { machMode } = valuesOf(heater);
    const modes = heaterModesOf(commands);
    const isBeginning = values.holiday === '1';
    const programName = isBeginning
      ? Object.entries(commands?.startProgram ?? {}).find(
          ([, program]) => String(definitionValue(program?.parameters?.machMode)) === HPWHMachMode.VAC,
        )?.[0]
      : (selectors.getModeBeforeHoliday(getState(), macAddress) ?? modes[0]?.programName);
    // The programs may not be loaded yet.
    if (!programName || !commands) return;

    if (isBeginning) {
      const former = modes.find((mode) => mode.machMode === machMode);
      if (former) dispatch(actions.keepModeBeforeHoliday({ macAddress, programName: former.programName }));
      dispatch(endEnergyPlan(macAddress));
    }
    dispatch(sendMode(macAddress, { programName, more: holidayDates(values) }));
  };

/** Schedules the dashboard's messages after the heater has started or ended its holiday. */
export const announceHoliday =
  (macAddress: string): AppThunk =>
  (dispatch, getState) => {
    const heater = appliancesSlice.selectors.getAppliance(getState(), macAddress);
    const values = heater ? valuesOf(heater) : {};
    const isSet = holidayOf(values).holiday === '1';
    // The state may belong to the holiday of another heater.
    if (!isSet && selectors.getHolidayHeater(getState()) !== macAddress) return;
    dispatch(actions.setHolidayHeater(macAddress));
    dispatch(actions.setShowVacLastDayPopUp(isSet));
    dispatch(actions.setShowVacEndDayPopUp(isSet));
    dispatch(actions.setShowSterilizationDisabled(isSet && values.sterilizationStatus === '1'));
  };
