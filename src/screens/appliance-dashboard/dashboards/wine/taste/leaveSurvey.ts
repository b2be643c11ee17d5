import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { AppThunk } from '@/app/core/storeHandle';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { isVirtualCellar } from '../model/cellarKinds';
import { wineCellarSlice } from '../state/wineCellarSlice';

/** Leads back to where the survey was begun, and has its cellar marked as profiled. */
export const leaveSurvey =
  (isFromExplore: boolean): AppThunk =>
  (dispatch, getState) => {
    if (isFromExplore) {
      return NavigationService.navigate(Screen.ApplianceDashboardWithTab, {
        screen: Screen.Blog,
        params: { profilingCompleted: true },
      });
    }
    NavigationService.navigate('MyTaste');
    const cellar = appliancesSlice.selectors.getActiveAppliance(getState());
    if (!cellar?.PK || !cellar.SK || cellar.attributes?.completeMyTasteProfile) return;
    const { PK, SK, macAddress } = cellar;
    dispatch(
      wineCellarSlice.actions.completeSurvey({ PK, SK, applianceId: macAddress, isVirtual: isVirtualCellar(cellar) }),
    );
  };
