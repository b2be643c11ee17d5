/*
 * Turns the update report that the store holds for the active appliance into one of three states.
 */
import { useAppSelector } from '@/app/core/hooks';
import { getEppParserSetAttribute } from '@/appliances/state/applianceFacts';

export const FirmwareUpdateStatus = { NO_UPDATE: 'NO_UPDATE', UPDATING: 'UPDATING', COMPLETED: 'COMPLETED' } as const;
export type FirmwareUpdateStatus = keyof typeof FirmwareUpdateStatus;

/** The update status that the active appliance itself reports. */
export const useFirmwareUpdateStatus = (): FirmwareUpdateStatus =>
  useAppSelector((state) => {
    // A missing or empty report means no update, "1" means completed, and any other value, such as
    // "0", means updating.
    const report = getEppParserSetAttribute(state)?.parValue;
    if (!report) return FirmwareUpdateStatus.NO_UPDATE;
    return report === '1' ? FirmwareUpdateStatus.COMPLETED : FirmwareUpdateStatus.UPDATING;
  });
