import { nanoid } from '@reduxjs/toolkit';
import type { AppThunk } from '@/app/core/storeHandle';
import { commandRequest } from '@/appliances/commandRequest';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { definitionValue } from '../../../model/programFacts';
import { zoneNames, type WCSection } from './model/zones';
import { getLastPrograms } from './state/getLastPrograms';

const { actions, selectors } = appliancesSlice;

export interface ZoneChange {
  /** The name of a program; "" for a zone whose program nobody knows, which then only changes its temperature. */
  program: string;
  /** As the cellar takes it; "" leaves it to the program. A fixed temperature wins. */
  celsius: string;
  /** Where it isn't the open cellar. */
  macAddress?: string;
}

/** The other zone's values aren't sent: they'd be taken for new ones. */
const NO_ZONE = { prCode: null, tempSel: null, prCodeZ2: null, tempSelZ2: null };

/** Sets a zone of a cellar. Until the cellar has answered, the zone shows it as a wish. */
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
    const { typology, fixedValue } = definition.parameters?.tempSel ?? {};
    const degrees = typology === 'fixed' ? String(fixedValue) : celsius;
    const choices = { ...NO_ZONE, [codeName]: code, [target]: degrees };
    const request = commandRequest(state, macAddress, 'startProgram', { definition, programName: program, choices });
    const reported = selectors.getAppliance(state, macAddress)?.lastShadow?.parameters;
    const keepsDegrees = !degrees || reported?.[target]?.parNewVal === degrees;
    const awaited = keepsDegrees ? { name: codeName, value: code } : { name: target, value: degrees };
    dispatch(actions.chooseSetting({ id: nanoid(), macAddress, ...awaited, request }));

    const lastCommand = { timestamp: new Date().toISOString(), programName: program };
    const lastPrograms = { ...getLastPrograms(state, macAddress), [section]: lastCommand };
    dispatch(utilsSlice.actions.setWCLastPrograms({ macAddress, lastPrograms }));
  };
