import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { TutorialParamsApplianceHelp } from '@/notifications/model/TutorialParamsApplianceHelp';
import { isKnownError, masksOf } from '../model/faults';

export const openTroubleshooting = (masks: readonly string[]) =>
  NavigationService.navigate(Screen.ApplianceHelp, {
    tutorial: TutorialParamsApplianceHelp.TROUBLESHOOTING,
    ...(masks.length === 1 ? { errorCode: masks[0] } : { errorCodesHex: masks }),
  });

/** Faults that all have a remedy lead straight to it, others to their list. */
export const openFaultHelp = (errorCode: string) =>
  isKnownError(errorCode) ? openTroubleshooting(masksOf(errorCode)) : NavigationService.navigate('ApplianceMultiError');
