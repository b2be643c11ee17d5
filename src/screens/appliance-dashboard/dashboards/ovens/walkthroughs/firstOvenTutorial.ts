import { isContentsOnly, type Appliance } from '@/appliances/model/Appliance';
import { getSeriesVersion } from '@/appliances/model/seriesVersion';
import { whenProgramsHaveCome } from '@/appliances/start/whenProgramsHaveCome';
import { promiseWithTimeout } from '@/services/promiseWithTimeout';
import { ovenTutorialOf } from './model/ovenTutorialOf';

/** Nobody waits longer for a dashboard. The introduction then comes the next time. */
const PATIENCE_MS = 3000;

/** The introduction for an oven. Some records don't have the series' version, but the model does. */
export async function firstOvenTutorial(oven: Appliance) {
  if (oven.seriesVersion || isContentsOnly(oven)) return ovenTutorialOf(oven);
  const loaded = await promiseWithTimeout(whenProgramsHaveCome(oven.macAddress), PATIENCE_MS);
  return loaded && ovenTutorialOf(oven, getSeriesVersion(loaded.applianceModel?.attributes));
}
