import { useAppDispatch } from '@/app/core/hooks';
import { ApplianceType } from '@/appliances/model/ApplianceType';
import { SANITISING_LEVEL } from '../../climate/air-purifier/model/diffuserLevels';
import { airPurifierSlice } from '../../climate/air-purifier/state/airPurifierSlice';

/** For these types, faults can't be hidden with "Don't show this again", as they affect blades or heaters. */
export const KSDAPopupErrorsWithoutCheckbox: readonly string[] = [ApplianceType.BL, ApplianceType.KT, ApplianceType.TO];

const KSDAErrorsWithoutCheckbox = (status: string, applianceType = '') =>
  status === 'ERROR' && KSDAPopupErrorsWithoutCheckbox.includes(applianceType);

/** Connects the small appliances' notification finder to the store. */
export function useSdaNotification() {
  const dispatch = useAppDispatch();
  const setAromaDiffuserParams = (macAddress?: string) =>
    void dispatch(airPurifierSlice.actions.setAromaDiffuserParam({ value: SANITISING_LEVEL.value, macAddress }));
  return { KSDAErrorsWithoutCheckbox, setAromaDiffuserParams };
}
