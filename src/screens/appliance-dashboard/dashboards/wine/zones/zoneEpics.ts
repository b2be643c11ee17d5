import { defineEpic } from '@/app/core/defineEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { WCSection, zoneNames } from './model/zones';
import { getLastPrograms } from './state/getLastPrograms';

/** Restores a zone's previous program after a command has failed. */
export const zoneEpics = [
  defineEpic('forgetRefusedZoneProgram', appliancesSlice.actions.advanceWish, 'sideBySide', ({ payload }, state) => {
    const { wish, stage } = payload;
    const refused = stage === 'failed' ? wish.request?.sendCommandPayload.programName : undefined;
    const last = getLastPrograms(state, wish.macAddress);
    const section = Object.values(WCSection).find((one) => {
      const names: readonly string[] = [zoneNames[one].program, zoneNames[one].target];
      return names.includes(wish.name) && last[one]?.programName === refused;
    });
    if (!refused || !section) return [];
    const { [section]: _, ...lastPrograms } = last;
    return [utilsSlice.actions.setWCLastPrograms({ macAddress: wish.macAddress, lastPrograms })];
  }),
];
