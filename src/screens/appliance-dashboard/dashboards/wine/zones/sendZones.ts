import type { AppThunk } from '@/app/core/storeHandle';
import { watchSession } from '@/app/core/untilSessionEnds';
import type { TemperatureUnit } from '@/app/core/units';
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
    const macAddress = appliancesSlice.selectors.getActiveApplianceId(getState()) ?? '';
    const changed = (['LOWER_ZONE', 'UPPER_ZONE'] as const).filter(
      (section) =>
        chosen[section].program !== before[section].program || chosen[section].degrees !== before[section].degrees,
    );
    const isInSession = watchSession();
    for (const [index, section] of changed.entries()) {
      const send = () =>
        isInSession() && dispatch(startZoneProgram(section, { ...changeOf(chosen[section], unit), macAddress }));
      if (index === 0) send();
      else setTimeout(send, index * GAP_MS);
    }
  };
