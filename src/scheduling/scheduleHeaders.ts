/*
 * Picks the titles of the schedule screens' headers from route parameters, falling back to the
 * general schedule title without a name or detail flag.
 */
import type { RouteHeader } from '@/app/frame/headers/model/RouteHeader';

const SCHEDULE = 'AC.HEADER_NAME.SCHEDULE_PROGRAM';

const withTitle = (title: string) => ({ kind: 'DefaultHeader', title, back: true, withXClose: true }) as const;

export const addProgramSchedule: RouteHeader = ({ headerName }) => withTitle(headerName ?? SCHEDULE);

export const scheduleDetails: RouteHeader = ({ isDetail }) =>
  withTitle(isDetail ? 'AC.PROGRAM_SCHEDULE.DETAILS_TITLE' : SCHEDULE);
