import type { AppThunk } from '@/app/core/storeHandle';
import { mapSendCommandPayload } from '@/appliances/mapSendCommandPayload';
import type { NamedValue } from '@/appliances/model/Appliance';
import { CommandName } from '@/appliances/model/CommandPayload';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { sendManualCommandTv } from './sendManualCommandTv';

/** Presses a button of the remote control. The demo has no broker, so its TV gets the key as a command. */
export const pressTvKey =
  (macAddress: string, key: NamedValue): AppThunk =>
  (dispatch, getState) => {
    if (!demoSlice.selectors.getIsDemoMode(getState())) return sendManualCommandTv(macAddress, key);
    const commandName = CommandName.setParameters;
    const values = { [key.parName]: key.parValue };
    const sendCommandPayload = mapSendCommandPayload(macAddress, commandName, {}, {}, values, 'TV');
    const command = { commandName, sendCommandPayload, applianceMacAddress: macAddress };
    dispatch(appliancesSlice.actions.sendApplianceCommand(command));
  };
