/*
 * Defines what the settings of each laundry appliance type contain: the facts to select, the rows
 * and the notices. Dryers and laundry centres use the base `laundry` as it is. Dishwashers and
 * washers spread it and override parts, and the washer also calls the base's `select` and `rows`
 * so that its additions join them. The cabinet is defined on its own.
 */
import { Screen } from '@/app/core/Screen';
import { isContentsOnly } from '@/appliances/model/Appliance';
import { isInTankPass } from '@/appliances/model/tankPass';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { Configuration } from '@/services/configuration/model/Configuration';
import { configSlice } from '@/services/configuration/state/configSlice';
import type { FamilySettings } from '../../settings/model/FamilySettings';
import { language, silentMode, touchTone, waterHardness } from '../../settings/model/heldSettings';
import type { LinkRow } from '../../settings/model/HeldRow';
import { endOfCycle, type NoticeSetting } from '../../settings/notifications/model/noticeSettings';
import { getGoodnightOptionOf } from './goodnight/goodnightThunks';
import { getEcoDelayStartConfiguration } from './state/washingSlice';

interface EcoDelay {
  ecoStartDelayAppliances: Configuration['ecoStartDelayAppliances'];
  ecoDelayConfig?: { isActive?: boolean };
}

/**
 * Gives `false` outside the demo if the offer is missing or has no keys. An offer of `{
 * slotsSuggested: 3 }` leads to the edit screen; with `firstConfiguration: true` added, or with 0
 * slots, it leads to the configuration from the start. The demo always takes the latter route.
 */
export function ecoDelayRow(given: EcoDelay & { isDemoMode: boolean }): LinkRow | false {
  const { ecoStartDelayAppliances: offer = {}, ecoDelayConfig, isDemoMode } = given;
  const beginsAfresh = isDemoMode || offer.firstConfiguration || !offer.slotsSuggested;
  return (
    (isDemoMode || Object.keys(offer).length > 0) && {
      kind: 'link',
      title: 'DW.ECODELAYSTART.SETTINGS.TITLE',
      description: 'DW.ECODELAYSTART.SETTINGS.SUBTITLE',
      badge: ecoDelayConfig?.isActive ? 'GLOBALS.GENERAL.ON' : 'GLOBALS.GENERAL.OFF',
      route: beginsAfresh ? Screen.EcoDelayConfiguration : Screen.EcoDelayStartEdit,
    }
  );
}

const atHome: NoticeSetting = {
  name: 'geoEndOfCycle',
  title: 'LAUNDRY_SETTINGS.AT_HOME',
  description: 'LAUNDRY_SETTINGS.AT_HOME_DESCRIPTION',
  isOptIn: true,
  needsPlace: true,
};

const missingSalt: NoticeSetting = {
  name: 'missingSalt',
  title: 'LAUNDRY_SETTINGS.SALT',
  description: 'LAUNDRY_SETTINGS.SALT_DESCRIPTION',
};

const held = [silentMode, touchTone, language, waterHardness];

const laundry: FamilySettings<EcoDelay> = {
  select: (state) => ({
    ecoStartDelayAppliances: configSlice.selectors.getEcoStartDelayAppliances(state),
    ecoDelayConfig: getEcoDelayStartConfiguration(state),
  }),
  // An appliance that isn't in the facts doesn't hide the eco delay row; only one known to be
  // contents-only does.
  rows: (facts) => [!(facts.appliance && isContentsOnly(facts.appliance)) && ecoDelayRow(facts), ...held],
  notices: [endOfCycle, atHome],
  hasOperationQuestions: true,
};

/**
 * The spread comes first, so this list replaces the base's notices instead of adding to them.
 */
const dishwasher = { ...laundry, notices: [missingSalt, endOfCycle, atHome] };

const washer: FamilySettings<EcoDelay & { restsAtNight?: boolean; isInTankPass: boolean }> = {
  ...laundry,
  // The base's facts have to be included, as the base's `rows`, called below, reads the eco delay
  // from them. The `!` is needed because `FamilySettings` declares `select` as optional, though
  // `laundry` has one.
  select: (state, id) => ({
    ...laundry.select!(state, id),
    restsAtNight: getGoodnightOptionOf(state, id)?.enabled,
    isInTankPass: isInTankPass(appliancesSlice.selectors.getAppliance(state, id)),
  }),
  // Only owners with the tank pass get a card when they unpair the appliance; it links to the
  // pass.
  unpairingCard: (facts) =>
    facts.isInTankPass
      ? {
          title: 'LAUNDRY.UNPAIRING.PASS_TITLE',
          description: 'LAUNDRY.UNPAIRING.PASS_TEXT',
          link: { label: 'LAUNDRY_MENU.TANK_PASS', route: 'TankPass' },
        }
      : undefined,
  // The goodnight row comes before the base's rows and is hidden for the same contents-only
  // appliances as the eco delay row.
  rows: (facts) => [
    !(facts.appliance && isContentsOnly(facts.appliance)) && {
      kind: 'link',
      title: 'WASHING_CMD&CTRL.DASHBOARD_MENU_MORE_SETTINGS.GOODNIGHT_OPTION_TITLE',
      description: 'GOODNIGHT.SETTINGS.ROW',
      badge: facts.restsAtNight ? 'GLOBALS.GENERAL.ON' : 'GLOBALS.GENERAL.OFF',
      route: 'GoodnightSettings',
    },
    ...laundry.rows!(facts),
  ],
};

/**
 * Needs no `select`, since its rows don't depend on any facts.
 */
const cabinet: FamilySettings = { rows: () => held, notices: [endOfCycle], hasOperationQuestions: true };

export const settings = { WM: washer, WD: washer, TD: laundry, LC: laundry, DW: dishwasher, NC: cabinet };
