/*
 * Picks the one line that sums up an oven. The checks go from contents-only to offline to the
 * phase, and the first that applies wins, so an old phase isn't shown for an oven that is offline.
 */
import { translate } from '@/app/core/translate';
import { temperatureText, numberOf } from '@/app/core/units';
import { type Appliance, isContentsOnly } from '@/appliances/model/Appliance';
import { says, fault, reported, type Activity } from '@/screens/home/cards/model/Activity';
import { getAppliancePhase } from '@/appliances/model/phases/getAppliancePhase';
import type { Phase } from '@/appliances/model/phases/Phase';

/** An oven's phase, with the target temperature while it's heating. */
export function getOvenCardBottomInfo(oven: Appliance, phase: Phase | undefined): Activity {
  if (isContentsOnly(oven)) return says('GLOBALS.GENERAL.ADDITIONAL_CONTENT');
  if (oven.connectionStatus?.category !== 'CONNECTED') return says('MY_APPLIANCES.DASHBOARD.OFFLINE');
  const { title = 'GLOBALS.APPLIANCE_STATUS.READY' } = getAppliancePhase(phase, undefined, oven.applianceTypeName);
  if (phase === 'ERROR') return fault(title);
  // Other phases skip the temperature, even if the oven still reports one.
  const celsius = phase === 'PREHEATING' || phase === 'COOKING' ? numberOf(reported(oven, 'tempSel')) : undefined;
  // A target of 0 counts as none and leaves the title alone.
  return celsius ? { text: `${translate(title)} · ${temperatureText(celsius)}` } : says(title);
}
