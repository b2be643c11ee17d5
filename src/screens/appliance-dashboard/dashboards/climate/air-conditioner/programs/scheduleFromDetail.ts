/*
 * Makes an edited program into the item that a new schedule starts from, and opens the next screen
 * with it. The thunk only reads the store and navigates, and dispatches nothing itself.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { AppThunk } from '@/app/core/storeHandle';
import { getAssetByKey } from '@/app/frame/utils/model/getAssetByKey';
import { configSlice } from '@/services/configuration/state/configSlice';
import { getSmartGridOptions } from '@/services/configuration/state/getSmartGridOptions';
import { favouriteNameOf, type AcProgram } from '../model/AcProgram';
import type { AcValues } from '../model/AcValues';

/**
 * Creates a schedule for the active unit with this program. If there is an energy provider, the person first chooses
 * the kind of schedule.
 */
export const scheduleFromDetail =
  (program: AcProgram, parameters: AcValues): AppThunk =>
  (_, getState) => {
    const programName = program.command?.programName ?? '';
    // The edited parameters go in twice, as `aCOptions` and inside the command, so both carry the
    // same values. They come after the spreads, and so replace those the program had before.
    const item = {
      ...program,
      programName,
      originalProgramName: programName,
      aCOptions: parameters,
      command: { ...program.command, parameters },
      favouriteName: favouriteNameOf(program),
    };

    if (!getSmartGridOptions(getState())?.provider)
      return NavigationService.navigate(Screen.AddProgramSchedule, { fromDetail: true, item });
    // The picture is optional: without the asset, its path is undefined and the screen opens all
    // the same.
    const assets = configSlice.selectors.getAssets(getState());
    NavigationService.navigate(Screen.StandardSmartPrograms, {
      assetPath: getAssetByKey('ENROLLMENT.COMMON.PAIRING_PROCEDURE_SLIDE_1', assets)?.assetPath,
      selectedProgramItem: item,
    });
  };
