import type { NoParams } from '@/app/core/Routes';
import type { CommandSource } from '@/programs/engine/model/ProgramCommand';

export interface CookingDetailParams {
  /** Missing values are taken from the appliance's definition of the program. */
  selectedProgram: CommandSource;
  /** Changes the settings of the running program. */
  editWhenCooking?: boolean;
  /** The duration is for several steps or dishes, so changing it would cut them short. */
  isTimeFixed?: boolean;
  /** The id of the favourite that was opened. */
  favoriteId?: string;
  hiddenFav?: boolean;

  /** For product analytics. */
  originScreen?: string;
  wowFeature?: string;
}

declare module '@/app/core/Routes' {
  interface Routes {
    QemPrograms: NoParams;
    MicrowavePrograms: NoParams;
    QemProgramDetail: CookingDetailParams;
    MWProgramDetails: CookingDetailParams;
  }
}
