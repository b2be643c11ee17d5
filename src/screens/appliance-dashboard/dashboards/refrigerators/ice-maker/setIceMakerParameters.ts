/*
 * Dispatches a change of ice maker parameters as a sendZoneParameters thunk for one appliance. The
 * details screen is always given as the origin, whoever calls this.
 */
import { Screen } from '@/app/core/Screen';
import type { AppThunk } from '@/app/core/storeHandle';
import type { Appliance } from '@/appliances/model/Appliance';
import { sendZoneParameters } from '../zones/sendZoneParameters';

interface IceMakerCommand {
  activeAppliance: Pick<Appliance, 'macAddress'>;
  dispatch: (thunk: AppThunk) => void;
  paramsToUpdate: Readonly<Record<string, string>>;
}

export const setIceMakerParameters = ({ activeAppliance: { macAddress }, dispatch, paramsToUpdate }: IceMakerCommand) =>
  dispatch(sendZoneParameters(paramsToUpdate, { macAddress, originScreen: Screen.IceMakerDetails }));
