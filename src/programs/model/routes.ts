import type { NoParams } from '@/app/core/Routes';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import type { IllustrationName } from '@/media/icons/model/illustrations';

declare module '@/app/core/Routes' {
  interface Routes {
    AllPrograms: NoParams;
    ProgramsListPage: NoParams;
    CabinetProgramList: NoParams;
    ProgramsFilterPage: NoParams;
    /** Its texts are keys, or plain. Without the address of a picture it shows the illustration. */
    AdditionalInformation: {
      title: string;
      texts: readonly string[];
      image?: string;
      illustrationName?: IllustrationName;
    };

    Favourites: NoParams;
    Favourite: { selectedCommandValues: Omit<FavoriteCommand, 'command'> & { command?: object } };
    /** `suggested` opens it with that program ready to be confirmed. */
    JollyCycleList: { suggested?: { programName: string; parameters?: Record<string, string> } };
  }
}
