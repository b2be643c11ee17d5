/*
 * Lists the maintenance sections for each type of laundry appliance and for dishwashers. The
 * washers share one list, and the dryers share their check-up and the tutorial for the lint
 * filter.
 */
import { specialProgramKeys as keys } from '@/appliances/model/phases/specialPrograms';
import { CareAir, CareDrawer, CareDrum, CareFilter, CareSparkles, CareWater } from '@/generated/icons/care';
import { TutorialParamsApplianceHelp as help } from '@/notifications/model/TutorialParamsApplianceHelp';
import { care, checkUp } from '@/screens/support/maintenance/model/care';
import type { SectionsByType } from '@/screens/support/maintenance/model/MaintenanceSection';

/**
 * One array serves WM, WD and LC_WM, so a change here reaches all three. That is why its cycle and
 * check-up name keys for several series.
 */
const washer = [
  care('drumCleaning', 'DRUM', CareDrum, {
    cycle: { programs: [keys.AUTOCLEAN, keys.AUTOCLEAN_SD, keys.AUTOCLEAN_LC] },
  }),
  care('filterCleaning', 'PUMP_FILTER', CareFilter, { tutorial: help.FILTER_CLEANING }),
  care('drawerCleaning', 'DRAWER', CareDrawer, { tutorial: help.DRAWER_CLEANING }),
  checkUp(keys.CHECKUP, keys.PLOVENDAR_CHECKUP, keys.CHECKUP_LC_WM),
];

/**
 * Shared by TD and LC_TD, hence the keys for both.
 */
const dryerCheckUp = checkUp(keys.CHECKUP_TD, keys.CHECKUP_TD_KW63, keys.CHECKUP_LC_TD);
const lint = { tutorial: help.FILTER_CLEANING };

/**
 * A laundry centre is found by its unit, LC_WM or LC_TD; there is no entry for LC. The lint filter
 * is filterCleaning for TD but lintFilter for LC_TD, with the same label key and icon.
 */
export const upkeep: SectionsByType = {
  WM: washer,
  WD: washer,
  LC_WM: washer,
  TD: [
    { kind: 'waterTank' },
    care('filterCleaning', 'LINT_FILTER', CareAir, lint),
    care('baseFilter', 'BASE_FILTER', CareFilter),
    dryerCheckUp,
  ],
  LC_TD: [{ kind: 'waterTank' }, care('lintFilter', 'LINT_FILTER', CareAir, lint), dryerCheckUp],
  NC: [care('filterCleaning', 'LINT_FILTER', CareFilter), care('tankCleaning', 'WATER_TANK', CareWater)],
  DW: [
    { kind: 'tabs' },
    care('filterCleaning', 'DISH_FILTER', CareFilter, { tutorial: help.FILTER_CLEANING }),
    care('sprayArmsCleaning', 'SPRAY_ARMS', 'sprayArms', { tutorial: help.SPRAY_ARMS_CLEANING }),
    care('limestoneCleaning', 'LIMESTONE', CareSparkles, {
      cycle: { programs: ['PROGRAMS.DW.DISHWASHER_CARE'], isLimestone: true },
    }),
    checkUp(keys.CHECKUP_DW),
  ],
};
