import { differenceInHours } from 'date-fns/differenceInHours';
import type { RouteName } from '@/app/core/Routes';
import { FeedbackSurveyTriggerId as Survey } from './FeedbackSurveyTriggerId';

const widgets: Partial<Record<string, Survey>> = {
  PetDashboard: Survey.WIDGET_PET_CARE,
  SmartDrinkType: Survey.WIDGET_DRINK_ASSISTANT,
  SmartDrinkTimers: Survey.WIDGET_DRINK_ASSISTANT,
  HubVirtualLibra: Survey.WIDGET_UNIT_CONVERTER,
  HubStainsWidget: Survey.WIDGET_STAINS_GUIDE,
} satisfies Partial<Record<RouteName, Survey>>;

/** The survey to offer when returning home from a page. */
export const surveyAfterPage = (page: string) => widgets[page];

/** By then a partner's program has ended, and its load has been looked at. */
const PROGRAM_HOURS = 3;

/** Whether a program's survey still waits, and its time has come. */
export const isSurveyDue = ({ surveyStatus, timestamp }: { surveyStatus?: number; timestamp?: string } = {}) =>
  surveyStatus === 0 && !!timestamp && differenceInHours(Date.now(), timestamp) >= PROGRAM_HOURS;
