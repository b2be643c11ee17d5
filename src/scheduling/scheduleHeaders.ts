import type { RouteHeader } from '@/app/frame/headers/model/RouteHeader';

const SCHEDULE = 'AC.HEADER_NAME.SCHEDULE_PROGRAM';

export const addProgramSchedule: RouteHeader = ({ headerName }) => ({
  kind: 'DefaultHeader',
  title: headerName ?? SCHEDULE,
  back: true,
  withXClose: true,
});

export const scheduleDetails: RouteHeader = ({ isDetail }) => ({
  kind: 'DefaultHeader',
  title: isDetail ? 'AC.PROGRAM_SCHEDULE.DETAILS_TITLE' : SCHEDULE,
  back: true,
  withXClose: true,
});
