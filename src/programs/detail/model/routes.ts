import type { CommandSource } from '../../engine/model/ProgramCommand';

/** The parameters of the two older detail screens. */
export interface ProgramDetailParams {
  selectedCommandValues: CommandSource;
  /** Opens a program that can also dry without its drying. */
  isOnlyWashing?: boolean;
  readOnly?: boolean;
  /** The text key of a toast about the star cycle's values. */
  toastMessageStar?: string;

  /** From a photo of the dishes. The dishwasher decides within these ranges, by how cloudy the water gets. */
  rangedTemperatureTurbidimeter?: string;
  rangedDurationTurbidimeter?: string;
  fromDWGuidedWashing?: boolean;
}

interface OptionParams {
  headerTitle: string;
  paramsKey: string;
}

declare module '@/app/core/Routes' {
  interface Routes {
    /** Shows the store's selected command. */
    NewProgramCycleDetails: { isOnlyWashing?: boolean };
    ProgramCycleDetails: ProgramDetailParams;
    ProgramDetailTresk: ProgramDetailParams;

    ProgramCycleDetailsBasicParametersOptions: OptionParams;
    ProgramCycleDetailsStain: OptionParams;
    ProgramCycleDetailsEStrova: OptionParams;
    ProgramCycleDetailsDrying: OptionParams;
    ProgramCycleDetailsExtraRinse: OptionParams;
  }
}
