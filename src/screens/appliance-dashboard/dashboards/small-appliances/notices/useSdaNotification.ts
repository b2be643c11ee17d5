import { useAppDispatch } from '@/app/core/hooks';
import { ApplianceType } from '@/appliances/model/ApplianceType';
import { SANITISING_LEVEL } from '../../climate/air-purifier/model/diffuserLevels';
import { airPurifierSlice } from '../../climate/air-purifier/state/airPurifierSlice';

/** Their faults stop a blade or a heater, so nobody may hide them. */
export const KSDAPopupErrorsWithoutCheckbox: readonly string[] = [ApplianceType.BL, ApplianceType.KT, ApplianceType.TO];

const KSDAErrorsWithoutCheckbox = (status: string, applianceType = '') =>
  status === 'ERROR' && KSDAPopupErrorsWithoutCheckbox.includes(applianceType);

/** What the small appliances' finder needs. */
export function useSdaNotification() {
  const dispatch = useAppDispatch();
  const setAromaDiffuserParams = (macAddress?: string) =>
    void dispatch(airPurifierSlice.actions.setAromaDiffuserParam({ value: SANITISING_LEVEL.value, macAddress }));
  return { KSDAErrorsWithoutCheckbox, setAromaDiffuserParams };
}
