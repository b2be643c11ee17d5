/*
 * Leads from an error code to troubleshooting if all its masks are known, and otherwise to the
 * list, where faults open one by one.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { TutorialParamsApplianceHelp } from '@/notifications/model/TutorialParamsApplianceHelp';
import { masksOf } from '@/appliances/model/getErrorCodes';
import { isKnownError } from '../model/faults';

/**
 * One mask travels as `errorCode`, several as the array `errorCodesHex`; the two are never sent
 * together.
 */
export const openTroubleshooting = (masks: readonly string[]) =>
  NavigationService.navigate(Screen.ApplianceHelp, {
    tutorial: TutorialParamsApplianceHelp.TROUBLESHOOTING,
    ...(masks.length === 1 ? { errorCode: masks[0] } : { errorCodesHex: masks }),
  });

/** Opens the help if there is one for all faults, otherwise the list of faults. */
export const openFaultHelp = (errorCode: string) =>
  isKnownError(errorCode) ? openTroubleshooting(masksOf(errorCode)) : NavigationService.navigate('ApplianceMultiError');
