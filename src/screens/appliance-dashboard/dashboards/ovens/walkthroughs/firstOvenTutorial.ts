import { isContentsOnly, type Appliance } from '@/appliances/model/Appliance';
import { getSeriesVersion } from '@/appliances/model/seriesVersion';
import { PATIENCE_FOR_PAGE_MS, whenProgramsHaveCome } from '@/appliances/start/whenProgramsHaveCome';
import { ovenTutorialOf } from './model/ovenTutorialOf';

/**
 * The introduction for an oven. Some records don't have the series' version, but the model does. If that comes too late,
 * the introduction is shown the next time.
 */
export async function firstOvenTutorial(oven: Appliance) {
  if (oven.seriesVersion || isContentsOnly(oven)) return ovenTutorialOf(oven);
  const loaded = await whenProgramsHaveCome(oven.macAddress, { patienceMs: PATIENCE_FOR_PAGE_MS });
  return loaded && ovenTutorialOf(oven, getSeriesVersion(loaded.applianceModel?.attributes));
}
