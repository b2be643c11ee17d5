import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { AppThunk } from '@/app/core/storeHandle';
import { getAssetByKey } from '@/app/frame/utils/model/getAssetByKey';
import { emptySchedulingInfo } from '@/scheduling/model/schedulingInfo';
import { scheduleSlice } from '@/scheduling/state/scheduleSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { getSmartGridOptions } from '@/services/configuration/state/getSmartGridOptions';
import { favouriteNameOf, type AcProgram } from '../model/AcProgram';
import type { AcValues } from '../model/AcValues';

/** Begins a schedule of the open unit with this program. With an energy provider, the kind of schedule is asked first. */
export const scheduleFromDetail =
  (program: AcProgram, parameters: AcValues): AppThunk =>
  (dispatch, getState) => {
    const programName = program.command?.programName ?? '';
    const chosen = { programName, originalProgramName: programName, aCOptions: parameters };
    const item = {
      ...program,
      ...chosen,
      command: { ...program.command, parameters },
      favouriteName: favouriteNameOf(program),
    };
    const fresh = { ...emptySchedulingInfo(new Date()), active: false, hours: 0, minutes: 0, programUVType: '' };
    dispatch(scheduleSlice.actions.setSchedulingInfo({ ...fresh, ...chosen }));

    if (!getSmartGridOptions(getState())?.provider)
      return NavigationService.navigate(Screen.AddProgramSchedule, { fromDetail: true, item });
    const assets = configSlice.selectors.getAssets(getState());
    NavigationService.navigate(Screen.StandardSmartPrograms, {
      assetPath: getAssetByKey('ENROLLMENT.COMMON.PAIRING_PROCEDURE_SLIDE_1', assets)?.assetPath,
      assets,
      applianceType: 'AC',
      fromProgramDetail: true,
      selectedProgramItem: item,
    });
  };
