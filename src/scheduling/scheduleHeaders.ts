import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { getStore } from '@/app/core/storeHandle';
import type { RouteHeader } from '@/app/frame/headers/model/RouteHeader';
import { emptySchedulingInfo } from './model/schedulingInfo';
import { scheduleSlice } from './state/scheduleSlice';

const { goBack, navigate } = NavigationService;

const SCHEDULE = 'AC.HEADER_NAME.SCHEDULE_PROGRAM';

/** The schedules stand under the last tab, which energy schedules move by one. */
export const airConditionerSchedule: RouteHeader = ({ title, isEnrolled }) => ({
  kind: 'AssistanceHeader',
  title: title ?? SCHEDULE,
  hideRightSlot: true,
  goBack: true,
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
  leftAction() {
    if (smartTariff) getStore().dispatch(scheduleSlice.actions.setSchedulingInfo(emptySchedulingInfo(new Date())));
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
