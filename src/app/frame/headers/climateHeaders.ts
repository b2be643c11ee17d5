/*
 * Builds the headers of the climate pages from their route parameters. Each function returns plain
 * data: a kind, a title key and the handlers for the buttons. The handlers run only on a press and
 * act through NavigationService, or on the schedule form.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { emptySchedulingInfo, type SchedulingInfo } from '@/scheduling/model/schedulingInfo';
import type { RouteHeader } from './model/RouteHeader';

/**
 * Taken off the service, so these are called without it as `this`.
 */
const { goBack, navigate, setParams } = NavigationService;

const SCHEDULE = 'AC.HEADER_NAME.SCHEDULE_PROGRAM';
const INVERTER_PARTS = ['INVERTER_INFO', 'GRID', 'SOLAR_ENERGY', 'BATTERY'];

/** Where the schedule form keeps what was entered. Scheduling fills this in. */
export const schedulingForm = { set: (_info: SchedulingInfo) => {} };

/**
 * 'GRID' gives the key ending in GRID; an unknown or missing icon gives HOME.
 */
export const inverterDetail: RouteHeader = ({ inverterTypeIcon }) => ({
  kind: 'DefaultHeader',
  title: `IN.DETAIL_HEADER_TITLE.${INVERTER_PARTS.includes(inverterTypeIcon) ? inverterTypeIcon : 'HOME'}`,
  back: true,
  leftAction: goBack,
});

/**
 * From a schedule the close icon on the right replaces the back button; otherwise the right icon
 * is empty.
 */
export const heatPumpMode: RouteHeader = ({ isFromSchedule }) => ({
  kind: 'DefaultHeader',
  title: 'GENERAL.ATW_DASHBOARD.GLOBAL_MODE',
  back: true,
  leftAction: goBack,
  rightAction: goBack,
  rightIconName: isFromSchedule ? 'x-close' : '',
  hideLeftAction: Boolean(isFromSchedule),
});
/**
 * Has one way out in either case: back when opened from the special features, else a cross on the
 * right.
 */
export const heatPumpTurbo: RouteHeader = ({ fromSpecialFeature }) => ({
  kind: 'DefaultHeader',
  title: 'ATW.TURBO.TITLE',
  ...(fromSpecialFeature
    ? { back: true, leftAction: goBack }
    : { rightAction: goBack, rightIconName: 'x-close', hideLeftAction: true }),
});

export const airConditionerGroup: RouteHeader = ({ isGroupDetail, singleAdd, isFromDashboard }) => ({
  kind: 'AssistanceHeader',
  title: isGroupDetail ? 'AC.GROUP_DASHBOARD.GROUP_DETAILS' : 'AC.GROUP_DASHBOARD.NEW_GROUP',
  hideRightSlot: true,
  goBack: false,
  isBgRed: true,
  // The order matters: while a single appliance is being added, the first press only clears that
  // parameter and stays on the page. Only a later press leaves, to the group page or one step
  // back.
  onPressLeft() {
    if (singleAdd) setParams({ singleAdd: false });
    else if (isFromDashboard) navigate(Screen.ApplianceDashboardWithTab, { screen: Screen.GroupPage });
    else goBack();
  },
});

/** The schedules stand under the last tab, which energy schedules move by one. */
export const airConditionerSchedule: RouteHeader = ({ title, isEnrolled }) => ({
  kind: 'AssistanceHeader',
  title: title ?? SCHEDULE,
  hideRightSlot: true,
  goBack: true,
  // Goes to the dashboard's programs explicitly, so the page before this one doesn't matter.
  onPressLeft: () =>
    navigate(Screen.ApplianceDashboardWithTab, {
      screen: Screen.AirConditionerPrograms,
      params: { tabView: isEnrolled ? 2 : 1 },
    }),
});
export const addProgramSchedule: RouteHeader = ({ headerName, smartTariff }) => ({
  kind: 'DefaultHeader',
  title: headerName ?? SCHEDULE,
  back: true,
  withXClose: true,
  isLeftIconBgRed: true,
  // A smart tariff's entries are cleared before leaving, so they don't remain in the form. Until
  // scheduling has put its own `set` in place, this does nothing.
  leftAction() {
    if (smartTariff) schedulingForm.set(emptySchedulingInfo(new Date()));
    goBack();
  },
});
export const scheduleDetails: RouteHeader = ({ isDetail }) => ({
  kind: 'DefaultHeader',
  title: isDetail ? 'AC.PROGRAM_SCHEDULE.DETAILS_TITLE' : SCHEDULE,
  back: true,
  withXClose: true,
  isLeftIconBgRed: true,
});
