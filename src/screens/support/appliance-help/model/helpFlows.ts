/*
 * Holds the packaged tutorials as a table and picks one for an appliance. A lookup takes the first
 * row whose tutorial, type and extra condition all fit, so special rows must stand before general
 * ones. If none fits, a troubleshooting flow is used, depending on whether a fault is known. At
 * the end, restart slides are exchanged if an update may be running.
 */
import type { Appliance } from '@/appliances/model/Appliance';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { TutorialParamsApplianceHelp as Tutorial } from '@/notifications/model/TutorialParamsApplianceHelp';
import type { HelpFlow, HelpSlide } from './HelpFlow';
import type { pictures } from './slidePictures';

/**
 * The part of a picture's key after "help-", so a slide without a picture doesn't compile. The
 * condition tests all keys at once: a single key without the prefix would make this `never` and
 * break each call of `slides`.
 */
type SlideName = keyof typeof pictures extends `help-${infer Name}` ? Name : never;

/**
 * Derives the text keys and the picture from one name: "RINSE" gives `HELP_SLIDE.RINSE.TITLE`,
 * `HELP_SLIDE.RINSE.DESCRIPTION` and the picture `help-RINSE`. The slides are shown in the order
 * of the names.
 */
const slides = (...names: SlideName[]): HelpSlide[] =>
  names.map((name) => ({
    title: `HELP_SLIDE.${name}.TITLE`,
    description: `HELP_SLIDE.${name}.DESCRIPTION`,
    image: packagedAddress(`help-${name}`),
  }));

/**
 * Rows spread this first and may then override it, as AS does with the title and the lint rows do
 * with the tutorial.
 */
const cleaning = { tutorial: Tutorial.FILTER_CLEANING, title: 'WASHING_CMD&CTRL.FILTER_CLEANING.TITLE' };
const replacing = { tutorial: Tutorial.FILTER_REPLACE, title: 'APPLIANCE_HELP.FILTER_REPLACE' };
/**
 * Includes the slides too, because both rows for emptying the tank differ only in whom they're for
 * and how they end.
 */
const emptying = {
  tutorial: Tutorial.WATER_TANK,
  title: 'PLOMB_CMD&CTRL.MAINTENANCE_WATER_TANK.TEXT_ERROR',
  slides: slides('TANK_OUT', 'TANK_EMPTY', 'TANK_BACK'),
};
/**
 * One array shared by several rows, so it must not be changed in place.
 */
const drainFilter = slides('UNPLUG', 'PUMP_DRAIN', 'PUMP_CLEAN', 'PUMP_CLOSE');
const lintFilter = slides('LINT_OUT', 'LINT_CLEAN', 'FILTER_BACK');

/** The first matching row is used. */
const helpFlows: readonly HelpFlow[] = [
  { ...cleaning, types: ['WM', 'WD'], slides: drainFilter, ending: 'filterClaim' },
  // The request behind `filterClaim` has no unit, so a laundry centre's filters are reset by their counters.
  {
    ...cleaning,
    types: ['LC'],
    // This row must stay before the other LC row, which has no condition and would otherwise also
    // take the dryer unit.
    isFor: ({ unitName }) => unitName === 'TD',
    slides: lintFilter,
    ending: 'completion',
    counter: 'lintFilter',
  },
  { ...cleaning, types: ['LC'], slides: drainFilter, ending: 'completion', counter: 'filterCleaning' },
  { ...cleaning, types: ['TD'], slides: lintFilter, ending: 'filterClaim' },
  {
    ...cleaning,
    types: ['DW'],
    slides: slides('SIEVE_OUT', 'RINSE', 'SIEVE_BACK'),
    ending: 'completion',
    counter: 'filterCleaning',
  },
  {
    ...cleaning,
    types: ['AC'],
    slides: slides('UNPLUG', 'PANEL_OPEN', 'DUST_OFF', 'FILTER_BACK'),
    ending: 'filterClaim',
  },
  {
    ...cleaning,
    types: ['AS'],
    title: 'APPLIANCE_HELP.COIL_DUST',
    slides: slides('UNPLUG', 'COIL_DUST'),
    ending: 'coilDust',
  },
  { ...cleaning, types: ['HO'], slides: slides('UNPLUG', 'GREASE', 'FILTER_BACK'), ending: 'filterClaim' },
  { ...cleaning, slides: slides('UNPLUG', 'FILTER_OUT', 'DUST_OFF', 'FILTER_BACK'), ending: 'confirmation' },
  { ...cleaning, tutorial: Tutorial.LINT_CLEANING, types: ['TD'], slides: lintFilter, ending: 'filterClaim' },
  { ...cleaning, tutorial: Tutorial.LINT_CLEANING, slides: drainFilter, ending: 'filterClaim' },
  {
    ...cleaning,
    tutorial: Tutorial.FILTER_CLEANING_TD_QIRM,
    slides: slides('LINT_OUT', 'LINT_CLEAN', 'PLINTH_FILTER', 'FILTER_BACK'),
    ending: 'filterClaim',
  },

  { ...replacing, types: ['REF', 'FRE'], slides: slides('WATER_OFF', 'CARTRIDGE', 'FLUSH'), ending: 'waterFilter' },
  { ...replacing, slides: slides('UNPLUG', 'FILTER_OUT', 'FILTER_NEW'), ending: 'confirmation' },

  { ...emptying, types: ['TD'], isFor: ({ series }) => series === '4k1', ending: 'waterTank' },
  { ...emptying, ending: 'maintenanceReturn' },
  {
    tutorial: Tutorial.REFILL_WATER_TANK,
    title: 'APPLIANCE_HELP.REFILL_WATER_TANK',
    slides: slides('TANK_OUT', 'TANK_FILL', 'TANK_BACK'),
    ending: 'maintenanceReturn',
  },

  {
    tutorial: Tutorial.SPRAY_ARMS_CLEANING,
    title: 'WASHING_CMD&CTRL.SPRAY_ARMS_CLEANING.TITLE',
    slides: slides('ARMS_OUT', 'ARMS_CLEAN', 'ARMS_BACK'),
    ending: 'completion',
    counter: 'sprayArmsCleaning',
  },
  {
    tutorial: Tutorial.DRAWER_CLEANING,
    title: 'APPLIANCE_HELP.DRAWER_CLEANING',
    slides: slides('DRAWER_OUT', 'RINSE', 'DRAWER_BACK'),
    ending: 'completion',
    counter: 'drawerCleaning',
  },
  {
    tutorial: Tutorial.ALERT_ERROR_DETECTION_TD,
    title: 'APPLIANCE_HELP.ALERT_ERROR_DETECTION_TD',
    slides: slides('LOAD', 'LINT_CLEAN', 'AIR', 'RESTART'),
    ending: 'troubleshooting',
  },
];

/** For a fault that has no remedy of its own. */
const anyFault: HelpFlow = {
  tutorial: Tutorial.TROUBLESHOOTING,
  title: 'APPLIANCE_HELP.FAULT',
  slides: slides('LOOK_OVER', 'RESTART', 'CALL'),
  ending: 'troubleshooting',
};

/** Without a fault's code the trouble is mostly the connection. */
const noAnswer: HelpFlow = {
  ...anyFault,
  title: 'APPLIANCE_HELP.CONNECTION',
  slides: slides('POWER', 'ROUTER', 'RESTART', 'CALL'),
};

/** Replaces a restart, which would break off an update. */
const update: HelpSlide = {
  title: 'OTA.UNCONFIRMED.TITLE',
  description: 'OTA.UNCONFIRMED.DESCRIPTION',
  image: packagedAddress('help-POWER'),
};

interface Asked {
  /**
   * If undefined, no row fits and a troubleshooting flow is returned.
   */
  tutorial?: string;
  appliance: Appliance;
  /**
   * Matters only if no row fits: it then decides between the general fault flow and the one about
   * the connection.
   */
  hasFault: boolean;
  /**
   * Affects only the slides, never which flow is chosen.
   */
  mayBeInstalling: boolean;
}

/** The flow for a tutorial. An unknown tutorial gets troubleshooting. */
export function helpFlowFor({ tutorial, appliance, hasFault, mayBeInstalling }: Asked): HelpFlow {
  // A missing `types` or `isFor` counts as a match. FILTER_CLEANING for a DW passes over the WM,
  // WD and LC rows and stops at its own; a type that no row names reaches the one without `types`.
  const fits = ({ tutorial: own, types, isFor }: HelpFlow) =>
    own === tutorial && (types?.includes(appliance.applianceTypeName) ?? true) && (isFor?.(appliance) ?? true);
  const flow = helpFlows.find(fits) ?? (hasFault ? anyFault : noAnswer);
  if (!mayBeInstalling) return flow;
  // Copies the flow and its slides, since the table is shared by all callers. For the connection
  // flow, POWER, ROUTER, RESTART, CALL becomes POWER, ROUTER, the update's slide, CALL, so the
  // number of steps stays the same.
  return { ...flow, slides: flow.slides.map((slide) => (slide.title === 'HELP_SLIDE.RESTART.TITLE' ? update : slide)) };
}
