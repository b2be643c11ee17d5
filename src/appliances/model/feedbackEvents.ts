/*
 * Maps appliance types to the names of feedback events. Two tables separate the types whose event
 * belongs to a program start from the others; the name lookup reads both, while the check for a
 * program start reads only the first.
 */
import type { ApplianceType } from './ApplianceType';

/** The events on which people may be asked for their opinion. */
export const FeedbackEventName = {
  WM_WD_START_PROGRAM: 'WM_WD_START_PROGRAM_FEEDBACK',
  TD_START_PROGRAM: 'TD_START_PROGRAM_FEEDBACK',
  DW_START_PROGRAM: 'DW_START_PROGRAM_FEEDBACK',
  OV_START_PROGRAM: 'OV_START_PROGRAM_FEEDBACK',
  AP_START_PROGRAM: 'AP_START_PROGRAM_FEEDBACK',
  HOB_START_PROGRAM: 'HOB_START_PROGRAM_FEEDBACK',
  AC_CHANGE_TEMPERATURE: 'AC_CHANGE_TEMPERATURE_FEEDBACK',
  WC_SCAN_LABEL: 'WC_SCAN_LABEL_FEEDBACK',
  AP_GET_INFO: 'AP_GET_INFO_FEEDBACK',
} as const;
export type FeedbackEventName = (typeof FeedbackEventName)[keyof typeof FeedbackEventName];

/**
 * Keys are plain strings so that any type can be looked up, while `satisfies` still rejects a key
 * that is no `ApplianceType`. WM and WD share one event.
 */
const atProgramStart: Partial<Record<string, FeedbackEventName>> = {
  WM: FeedbackEventName.WM_WD_START_PROGRAM,
  WD: FeedbackEventName.WM_WD_START_PROGRAM,
  TD: FeedbackEventName.TD_START_PROGRAM,
  DW: FeedbackEventName.DW_START_PROGRAM,
  OV: FeedbackEventName.OV_START_PROGRAM,
  AP: FeedbackEventName.AP_START_PROGRAM,
  IH: FeedbackEventName.HOB_START_PROGRAM,
} satisfies Partial<Record<ApplianceType, FeedbackEventName>>;

const atOtherTimes: Partial<Record<string, FeedbackEventName>> = {
  AC: FeedbackEventName.AC_CHANGE_TEMPERATURE,
  WC: FeedbackEventName.WC_SCAN_LABEL,
} satisfies Partial<Record<ApplianceType, FeedbackEventName>>;

/**
 * A type in neither table gives undefined. "AC" has a name here although `canSendFeedbackEvent` is
 * false for it.
 */
export const getFeedbackEventName = (applianceType: string) =>
  atProgramStart[applianceType] ?? atOtherTimes[applianceType];

/** Whether the start of a program raises the type's event. */
export const canSendFeedbackEvent = (applianceType: string) => applianceType in atProgramStart;
