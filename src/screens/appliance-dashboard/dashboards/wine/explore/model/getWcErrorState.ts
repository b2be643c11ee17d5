/*
 * Derives one state from the appliance's connection and last shadow; the checks run in a fixed
 * order and the first match wins.
 */
import type { Appliance } from '@/appliances/model/Appliance';
import { isOfflineWhenOff } from '@/appliances/model/isWcFreezer';
import { WCError } from '../../model/wineEnums';

/** The first reason why the cellar can't be controlled. Without `isChecked` only its remote control is checked. */
export function getWcErrorState(appliance: Appliance, isChecked: boolean): WCError {
  // Without a shadow these are all undefined. That passes the switch and remote control checks,
  // but with `isChecked` a missing `errors` still gives ERROR.
  const { onOffStatus, remoteCtrValid, errors } = appliance.lastShadow?.parameters ?? {};
  const isNotConnected = isChecked && appliance.connectionStatus?.category !== 'CONNECTED';
  const isSwitchedOff = isChecked && !!onOffStatus && onOffStatus.parNewVal !== '1';

  // If the appliance is offline when off, a lost connection means IS_OFF, so NOT_CONNECTED can't
  // be returned for it and its switch value is ignored.
  if (isOfflineWhenOff(appliance) ? isNotConnected : isSwitchedOff) return WCError.IS_OFF;
  if (isNotConnected) return WCError.NOT_CONNECTED;
  if (remoteCtrValid && remoteCtrValid.parNewVal !== '1') return WCError.IS_REMOTE_CONTROL_OFF;
  return isChecked && errors?.parNewVal !== '00' ? WCError.ERROR : WCError.NONE;
}
