import type { NoParams } from '@/app/core/Routes';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import type { IllustrationName } from '@/media/icons/model/illustrations';

declare module '@/app/core/Routes' {
  interface Routes {
    AllPrograms: NoParams;
    ProgramsListPage: NoParams;
    CabinetProgramList: NoParams;
    ProgramsFilterPage: NoParams;
    /** The texts can be translation keys or plain text. The illustration is shown if there is no picture URL. */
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
