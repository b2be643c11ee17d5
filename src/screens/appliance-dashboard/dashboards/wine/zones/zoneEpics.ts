import { defineEpic } from '@/app/core/defineEpic';
import { isWC } from '@/appliances/model/ApplianceType';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { isSameValue } from '@/appliances/model/isSameValue';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { WCSection, zoneNames } from './model/zones';
import { getLastPrograms } from './state/getLastPrograms';

const { actions, selectors } = appliancesSlice;

/** The zone for which a command starts a program. Other appliances have a parameter of that name, too. */
const sectionOf = (command: CommandPayload | undefined) =>
  isWC(command?.applianceType)
    ? Object.values(WCSection).find((section) => command?.parameters[zoneNames[section].program])
    : undefined;

/** What follows from the cloud's answer to a zone's program. */
export const zoneEpics = [
  /** Cellars don't report the codes of all programs. If the temperature stays too, there is nothing else to wait for. */
  defineEpic('endZoneProgramWithoutReport', actions.commandAccepted, 'sideBySide', ({ payload }, state) => {
    const { macAddress, command } = payload;
    const section = sectionOf(command);
    const target = section && zoneNames[section].target;
    const wish = target && selectors.getWishOf(state, macAddress, target);
    const reported = target && selectors.getAppliance(state, macAddress)?.lastShadow?.parameters?.[target]?.parNewVal;
    return wish && isSameValue(reported, wish.value) ? [actions.advanceWish({ wish })] : [];
  }),

  /** Restores a zone's previous program when the new one was refused. One that isn't confirmed may be running. */
  defineEpic('forgetRefusedZoneProgram', actions.commandFailed, 'sideBySide', ({ payload }, state) => {
    const { macAddress, command, problem } = payload;
    const section = sectionOf(command);
    const last = getLastPrograms(state, macAddress);
    if (!section || last[section]?.programName !== command?.programName || problem === 'COMMAND_UNCONFIRMED') return [];
    return [
      utilsSlice.actions.setWCLastPrograms({ macAddress, lastPrograms: { ...last, [section]: last[section]?.former } }),
    ];
  }),
];
