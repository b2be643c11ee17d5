import type { NoParams } from '@/app/core/Routes';
import type { HintCategory } from '@/services/model/records/Hint';

declare module '@/app/core/Routes' {
  interface Routes {
    Discover: NoParams;
    Help: NoParams;
    HintTipsShared: NoParams;
    /** With a category it shows that one's hints at once. */
    TipsHints: { selectedCategory?: HintCategory };
    /** `hintId` is the code of a category, `label` the key of its title. */
    HintsList: { hintId: string; applianceType?: string; label?: string };
  }
}
