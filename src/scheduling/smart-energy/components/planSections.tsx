/*
 * Links each row id of an energy plan to its icon, its drawer and the function that writes its
 * value. Most entries borrow these from the ordinary schedule forms through shared; the time range
 * and the repeat have their own. PlanForm joins the result with its rows.
 */
import type { ComponentType } from 'react';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import type { Moment } from '@/app/core/dates';
import { airConditionerDrawers } from '@/screens/appliance-dashboard/dashboards/climate/air-conditioner/schedules/airConditionerDrawers';
import { programDrawers } from '../../forms/drawers/programDrawers';
import type { StepDrawerProps } from '../../forms/model/StepDrawer';
import { stepValues } from '../../forms/model/stepValues';
import type { SchedulingInfo } from '../../model/schedulingInfo';
import type { Identifiers } from '../../model/vocabulary';
import { planRepeatText, windowOfForm, windowText } from '../model/planForm';
import type { IdentifiersEnergyOptimized } from '../model/vocabulary';
import { RepeatDrawer } from '../drawers/RepeatDrawer';
import { TimeRangeDrawer } from '../drawers/TimeRangeDrawer';
import { WaterHeaterModeDrawer } from '../drawers/WaterHeaterModeDrawer';

interface PlanSection {
  icon: AnyIcon;
  /**
   * Without a drawer the row is still drawn, but pressing it opens nothing.
   */
  Drawer?: ComponentType<StepDrawerProps>;
  /** The row's value text; '' while nothing is chosen. */
  valueOf: ((form: SchedulingInfo, today: Moment) => string) | undefined;
  /** The step of an ordinary schedule form with the same rules. */
  step?: Identifiers;
}

/**
 * The step selects the value text and, unless a third argument is given, the drawer too.
 * WH_PROGRAM_SCHEDULE, for example, keeps the value text of PROGRAM but opens
 * WaterHeaterModeDrawer.
 */
const shared = (step: Identifiers, icon: AnyIcon, Drawer = airConditionerDrawers[step]): PlanSection => ({
  step,
  icon,
  Drawer,
  valueOf: stepValues[step],
});

/**
 * The Record type makes the compiler demand an entry for each id. TIME_RANGE and REPEAT have no
 * step, so PlanForm leaves them enabled even before a program is chosen.
 */
export const planSections: Readonly<Record<IdentifiersEnergyOptimized, PlanSection>> = {
  PROGRAM_SCHEDULE: shared('PROGRAM', 'icon.cross.power-settings'),
  SET_UV_TYPE: shared('SET_UV_TYPE', 'icon.cross.sun'),
  PROGRAM_DETAIL: shared('OPTIONS', 'icon.cross.wind'),
  WH_PROGRAM_SCHEDULE: shared('PROGRAM', 'icon.cross.power-settings', WaterHeaterModeDrawer),
  TEMPERATURE: shared('TEMPERATURE', 'icon.cross.temperature', programDrawers.TEMPERATURE),
  TIME_RANGE: {
    icon: 'icon.cross.schedule',
    Drawer: TimeRangeDrawer,
    valueOf: (form) => windowText(windowOfForm(form)),
  },
  REPEAT: { icon: 'icon.cross.calendar', Drawer: RepeatDrawer, valueOf: planRepeatText },
};
