/*
 * Maps an oven's series to the key of its introduction. The series in the record goes before the
 * version that a caller has read from the model, and a series without an entry gets the
 * contents-only or the general introduction.
 */
import { isContentsOnly, type Appliance } from '@/appliances/model/Appliance';
import { CookingSeriesVersion as line } from '@/appliances/model/series';
import type { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';

/**
 * An unknown series gives undefined here, which is what lets the fallback take over.
 */
const ownTutorials: Record<string, TutorialTypeKeys | undefined> = {
  [line.VISION]: 'OV_Vision_Walkthrough',
  [line.FV_ZERO]: 'OV_FvZero_Walkthrough',
  [line.ZT4]: 'OV_ZT4_Walkthrough',
  [line.DUNEL]: 'OV_Dunel_Walkthrough',
  [line.BASIC]: 'OV_Basic_Walkthrough',
  [line.GRAPHIC]: 'OV_Graphic_Walkthrough',
  [line.COLOR]: 'OV_Color_Walkthrough',
  [line.PREMIUM]: 'OV_Premium_Walkthrough',
};

/** The introduction for an oven's series. Each is shown once. */
export const ovenTutorialOf = (oven: Appliance, modelVersion?: string): TutorialTypeKeys =>
  ownTutorials[oven.seriesVersion || modelVersion || ''] ??
  (isContentsOnly(oven) ? 'OV_OnlyContent_Walkthrough' : 'OV_Qem_Walkthrough');
