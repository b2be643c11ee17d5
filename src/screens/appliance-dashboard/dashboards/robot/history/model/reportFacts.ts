/*
 * Turns a cleaning report into rows of icon, title and text for the history cards and the report
 * page, and into the route parameters for repeating it. Values that the report lacks are left out
 * rather than shown as zero or empty, except for the two on/off options.
 */
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { momentText } from '@/app/core/dates';
import { hoursAndMinutes } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { withUnit } from '@/app/core/units';
import { BotSurface, ChargeAndGo, CornerRobot } from '@/generated/icons/robot';
import type { Cleaning, CleaningReport } from '@/services/model/records/cleaningReports';
import { readOptions } from '../../model/cleaningOptions';
import { powerModeOf } from '../../model/powerModes';
import { placesOf, roomsText } from '../../model/rooms';

interface Fact {
  icon: AnyIcon;
  /** A text key. */
  title: string;
  /**
   * Ready to show, unlike the title.
   */
  text: string;
}

/**
 * Compares with undefined, so a duration of 0 minutes still gets a row. The array lets callers
 * spread the result, whether it has a row or not.
 */
const duration = ({ minutes }: CleaningReport): Fact[] =>
  minutes === undefined
    ? []
    : [{ icon: 'icon.cross.time', title: 'RVC.REPORT.DURATION', text: hoursAndMinutes(minutes) }];
const surface = ({ area }: CleaningReport): Fact[] =>
  area === undefined ? [] : [{ icon: BotSurface, title: 'RVC.REPORT.AREA', text: withUnit(area, 'm²') }];

/** A cleaning's duration and area. */
export const reportFacts = (report: CleaningReport): Fact[] => [...duration(report), ...surface(report)];

/** The same cleaning again. Undefined if its rooms aren't known, since without them it would be the whole home. */
export const repeatOf = ({ programName, parameters }: CleaningReport) =>
  programName && parameters?.rooms
    ? { programName, options: readOptions(parameters), rooms: parameters.rooms }
    : undefined;

/**
 * Rooms of 'all' get a fixed label, and others are listed by name. If the rooms aren't known, the
 * text is empty and the final filter drops the row, so the report doesn't claim the whole home.
 */
export function infoRows(report: CleaningReport, today: Date): Fact[] {
  const { startedAt, parameters } = report;
  const rooms = parameters?.rooms;
  const place = rooms === 'all' ? translate('RVC.SCHEDULE.ROOMS_LABEL') : roomsText(placesOf(rooms));
  return [
    { icon: 'icon.cross.calendar', title: 'RVC.REPORT.STARTED', text: momentText(startedAt, today) } as const,
    ...reportFacts(report),
    { icon: 'icon.common.home', title: 'RVC.SCHEDULE.ROOMS', text: place } as const,
  ].filter(({ text }) => text);
}

/**
 * Only '1' counts as on, so a missing value reads as off.
 */
const stateText = (value: string | undefined) => translate(value === '1' ? 'RVC.STATUS.ON' : 'RVC.STATUS.OFF');

/**
 * An unknown power mode gets no row, while the other two options have one in any case.
 */
export function optionRows({ powerMode, edgeStatus, fullAndGo }: Cleaning['parameters']): Fact[] {
  const power = powerModeOf(powerMode);
  return [
    ...(power ? [{ icon: power.icon, title: 'RVC.MODE.POWER_MODE', text: translate(power.text) }] : []),
    { icon: CornerRobot, title: 'RVC.MODE.EDGE_STATUS', text: stateText(edgeStatus) },
    { icon: ChargeAndGo, title: 'RVC.MODE.FULL_AND_GO', text: stateText(fullAndGo) },
  ];
}
