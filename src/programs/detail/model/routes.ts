import type { CommandSource } from '../../engine/model/ProgramCommand';

/** What the two older details are told. */
export interface ProgramDetailParams {
  selectedCommandValues: CommandSource;
  /** Leaves the drying out. */
  isOnlyWashing?: boolean;
  readOnly?: boolean;
  /** The key of what is said about a star cycle's values. */
  toastMessageStar?: string;
  programIconPath?: { src: string };

  /** From a photo of the dishes. The dishwasher decides within these ranges, by how cloudy the water gets. */
  rangedTemperatureTurbidimeter?: string;
  rangedDurationTurbidimeter?: string;
  fromDWGuidedWashing?: boolean;

  /** Of a tailored suggestion. */
  programNameSuggested?: string;
  newCycleDurationSuggestedFormatted?: string;
  newTemp?: string | number;
  newSpins?: string | number;
}

interface OptionParams {
  headerTitle: string;
  paramsKey: string;
}

declare module '@/app/core/Routes' {
  interface Routes {
    /** It shows the store's selected command. */
    NewProgramCycleDetails: { isOnlyWashing?: boolean; showNewFavoriteModal?: boolean };
    ProgramCycleDetails: ProgramDetailParams;
    ProgramDetailTresk: ProgramDetailParams;

    ProgramCycleDetailsBasicParametersOptions: OptionParams;
    ProgramCycleDetailsStain: OptionParams;
    ProgramCycleDetailsEStrova: OptionParams;
    ProgramCycleDetailsDrying: OptionParams;
    ProgramCycleDetailsExtraRinse: OptionParams;
  }
}
