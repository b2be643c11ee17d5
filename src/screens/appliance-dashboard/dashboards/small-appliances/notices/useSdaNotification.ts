import { ApplianceType } from '@/appliances/model/ApplianceType';

/** Their faults stop a blade or a heater, so nobody may hide them. */
export const KSDAPopupErrorsWithoutCheckbox: readonly string[] = [ApplianceType.BL, ApplianceType.KT, ApplianceType.TO];

const KSDAErrorsWithoutCheckbox = (status: string, applianceType = '') =>
  status === 'ERROR' && KSDAPopupErrorsWithoutCheckbox.includes(applianceType);

/** What the small appliances' finder needs. */
export const useSdaNotification = () => ({ KSDAErrorsWithoutCheckbox });
