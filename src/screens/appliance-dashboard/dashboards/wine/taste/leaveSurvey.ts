import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { AppThunk } from '@/app/core/storeHandle';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { isVirtualCellar } from '../model/cellarKinds';
import { wineCellarSlice } from '../state/wineCellarSlice';

/** Leads back to where the survey was begun. Once the answers are stored, its cellar is marked as profiled. */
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
