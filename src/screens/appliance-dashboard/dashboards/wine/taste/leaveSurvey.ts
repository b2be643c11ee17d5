import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { AppThunk } from '@/app/core/storeHandle';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { isVirtualCellar } from '../model/cellarKinds';
import { wineCellarSlice } from '../state/wineCellarSlice';

/**
 * Returns to the page that opened the survey. If the answers are saved, the cellar's taste profile is marked as
 * completed.
 */
export const leaveSurvey =
  (isFromExplore: boolean, isStored: boolean): AppThunk =>
  (dispatch, getState) => {
    if (isFromExplore)
      NavigationService.navigate(Screen.ApplianceDashboardWithTab, {
        screen: Screen.Blog,
        params: { profilingCompleted: isStored },
      });
    else NavigationService.navigate('MyTaste');

    const cellar = appliancesSlice.selectors.getActiveAppliance(getState());
    if (!isStored || !cellar?.PK || !cellar.SK || cellar.attributes?.completeMyTasteProfile) return;
    const { PK, SK, macAddress } = cellar;
    dispatch(
      wineCellarSlice.actions.completeSurvey({ PK, SK, applianceId: macAddress, isVirtual: isVirtualCellar(cellar) }),
    );
  };
