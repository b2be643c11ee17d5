import type { NoParams } from '@/app/core/Routes';
import type { TastePreferences } from '@/services/model/records/wineRecords';
import type { TasteLevel } from './survey';

declare module '@/app/core/Routes' {
  interface Routes {
    WineProfile: NoParams;
    /** With or without a wine cellar. */
    InspireMe: NoParams;
    MyTaste: { prev_screen?: string; isVirtual?: boolean; profilingCompleted?: boolean };
    MyTasteSurvey: {
      status: TasteLevel;
      /** 0: the expert's questions, 1: the beginner's, 2: the last one, which both are asked. */
      tastingExperience: 0 | 1 | 2;
      questionIndex?: number;
      /** In the last question: the answers so far. */
      myPreference?: TastePreferences;
      /** It was begun on the Explore page, which then tells that the profile is complete. */
      profilingCompleted?: boolean;
    };
    MyTasteSuccess: {
      status: 'Finish';
      myPreference: TastePreferences;
      myLevel: TasteLevel;
      isFromBlogTutorial?: boolean;
    };
    SuggestedWines: NoParams;
  }
}
