import type { NoParams } from '@/app/core/Routes';
import type { CommandSource } from '@/programs/engine/model/ProgramCommand';

export interface CookingDetailParams {
  /** What it lacks, the appliance's own definition of the program fills in. */
  selectedProgram: CommandSource;
  /** The program runs, and its settings are to be changed. */
  editWhenCooking?: boolean;
  /** Its time is that of several steps or dishes, which a new one would cut short. */
  isTimeFixed?: boolean;
  /** The favourite that it was opened as. */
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
