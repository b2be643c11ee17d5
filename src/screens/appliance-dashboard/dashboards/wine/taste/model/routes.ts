import type { NoParams } from '@/app/core/Routes';
import type { TastePreferences } from '@/services/model/records/wineRecords';
import type { TasteLevel } from './survey';

declare module '@/app/core/Routes' {
  interface Routes {
    WineProfile: NoParams;
    /** Also available without a wine cellar. */
    InspireMe: NoParams;
    MyTaste: { prev_screen?: string; isVirtual?: boolean; profilingCompleted?: boolean };
    MyTasteSurvey: {
      status: TasteLevel;
      /** 0: the questions for experts, 1: those for beginners, 2: the last question, which is the same for both. */
      tastingExperience: 0 | 1 | 2;
      questionIndex?: number;
      /** The previous answers, passed to the last question. */
      myPreference?: TastePreferences;
      /** It was started on the Explore page, which shows a confirmation at the end. */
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
