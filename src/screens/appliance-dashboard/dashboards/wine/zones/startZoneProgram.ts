import { nanoid } from '@reduxjs/toolkit';
import type { AppThunk } from '@/app/core/storeHandle';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { commandRequest } from '@/appliances/commandRequest';
import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { definitionValue } from '../../../model/programFacts';
import { takenCommand } from './model/lastPrograms';
import { zoneNames, type WCSection } from './model/zones';
import { getLastPrograms } from './state/getLastPrograms';

const { actions, selectors } = appliancesSlice;

export interface ZoneChange {
  /** The program's name. If it's empty because the zone's program is unknown, only the temperature is changed. */
  program: string;
  /**
   * The temperature in the cellar's format. If it's empty, the program's default is used. A program's fixed temperature
   * has priority.
   */
  celsius: string;
  /** By default the active cellar. */
  macAddress?: string;
}

/** Removes the other zone's values, as the cellar would treat them as changes. */
const NO_ZONE = { prCode: null, tempSel: null, prCodeZ2: null, tempSelZ2: null };

/** The limits in Fahrenheit are rounded, so they may lie just beyond those of the program. */
function celsiusWithin(
  { typology, fixedValue, minimumValue, maximumValue }: ParameterDefinition = {},
  celsius: string,
) {
  if (typology === 'fixed') return String(fixedValue);
  const [min = -Infinity, max = Infinity] = [minimumValue, maximumValue].map(numberOf);
  return celsius && String(Math.min(max, Math.max(min, Number(celsius))));
}

/** Sets a cellar's zone. The zone shows the new values as pending until the cellar has confirmed them. */
export const startZoneProgram =
  (section: WCSection, { program, celsius, macAddress: named }: ZoneChange): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const macAddress = named ?? selectors.getActiveApplianceId(state) ?? '';
    const { program: codeName, target } = zoneNames[section];
    const definition = selectors.getCommandsOf(state, macAddress)?.startProgram?.[program];
    if (!definition) {
      if (celsius) dispatch(actions.chooseSetting({ id: nanoid(), macAddress, name: target, value: celsius }));
      return;
    }

    const code = String(definitionValue(definition.parameters?.prCode) ?? '');
    const degrees = celsiusWithin(definition.parameters?.tempSel, celsius);
    const choices = { ...NO_ZONE, [codeName]: code, [target]: degrees };
    const request = commandRequest(state, macAddress, 'startProgram', {
      definition,
      programName: program,
      prStr: translate(program),
      choices,
    });
    const reported = selectors.getAppliance(state, macAddress)?.lastShadow?.parameters;
    const value = degrees || (reported?.[target]?.parNewVal ?? '');
    dispatch(actions.chooseSetting({ id: nanoid(), macAddress, name: target, value, request }));

    const last = getLastPrograms(state, macAddress);
    const taken = takenCommand(last[section], reported?.[target]?.parNewVal);
    const former = taken && { timestamp: taken.timestamp, programName: taken.programName };
    const lastCommand = {
      timestamp: new Date().toISOString(),
      programName: program,
      celsius: degrees || undefined,
      former,
    };
    const lastPrograms = { ...last, [section]: lastCommand };
    dispatch(utilsSlice.actions.setWCLastPrograms({ macAddress, lastPrograms }));
  };
