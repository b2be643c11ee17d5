/*
 * Finds the zones whose program or temperature differs from before and dispatches startZoneProgram
 * for them. The first command goes out at once. A second one waits for the gap, then until no
 * command to the same cellar is under way.
 */
import { mergeMap } from 'rxjs';
import { held } from '@/app/core/held';
import type { AppThunk } from '@/app/core/storeHandle';
import type { TemperatureUnit } from '@/app/core/units';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { whenState } from '@/app/core/whenState';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { changeOf, type ZoneDraft } from './model/zoneDraft';
import type { WCSection } from './model/zones';
import { startZoneProgram } from './startZoneProgram';

/** The delay between two commands, as a cellar ignores one that is sent directly after another. */
const GAP_MS = 500;

type Zones = Readonly<Record<WCSection, ZoneDraft>>;

/** Sends the settings of all changed zones, the lower one first. */
export const sendZones =
  (chosen: Zones, before: Zones, unit: TemperatureUnit): AppThunk =>
  (dispatch, getState) => {
    // Read once, so the second command goes to the same cellar even if another one has become
    // active meanwhile.
    const macAddress = appliancesSlice.selectors.getActiveApplianceId(getState()) ?? '';
    const changed = (['LOWER_ZONE', 'UPPER_ZONE'] as const).filter(
      (section) =>
        chosen[section].program !== before[section].program || chosen[section].degrees !== before[section].degrees,
    );
    const send = (section: WCSection) =>
      dispatch(startZoneProgram(section, { ...changeOf(chosen[section], unit), macAddress }));
    const [first, second] = changed;
    if (first) send(first);
    const isAnswered = whenState((state) => !appliancesSlice.selectors.isCommandBeingSent(state, macAddress));
    // mergeMap subscribes to the answer only after the gap, so both conditions hold one after the
    // other. If one zone changed, nothing is scheduled.
    if (second) untilSessionEnds(held(GAP_MS).pipe(mergeMap(() => isAnswered))).subscribe(() => send(second));
  };
