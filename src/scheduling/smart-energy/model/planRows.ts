/*
 * Lists the rows of the plan forms for air conditioners and water heaters, and gives the heading
 * for a section or the whole form. Rows carry untranslated text keys, whereas headerContent
 * returns translated text.
 */
import { translate } from '@/app/core/translate';
import { isProgramNameUV } from '../../model/acPrograms';
import type { SchedulingInfo } from '../../model/schedulingInfo';
import type { IdentifiersEnergyOptimized } from './vocabulary';

/** A row of a plan's form, with the text keys of its title and its placeholder. */
export interface PlanRow {
  id: IdentifiersEnergyOptimized;
  title: string;
  label: string;
  hidden?: boolean;
  /** A choice is still missing. */
  warning?: boolean;
}

const row = (id: PlanRow['id'], title: string, label: string): PlanRow => ({ id, title, label });

/**
 * The order matters: airConditionerRows takes the first row as the program and puts its own rows
 * between that and the rest.
 */
export const smartSolarScheduleAC = [
  row('PROGRAM_SCHEDULE', 'RVC.SCHEDULE.PROGRAM', 'AC.PROGRAM_SCHEDULE.SELECT'),
  row('TIME_RANGE', 'AC.PROGRAM_SCHEDULE.TIME_RANGE', 'AC.PROGRAM_SCHEDULE.ALL_DAY'),
  row('REPEAT', 'AC.PROGRAM_SCHEDULE.REPEAT', 'AC.PROGRAM_SCHEDULE.ONLY_TODAY'),
] as const;

export function airConditionerRows({ programName }: Pick<SchedulingInfo, 'programName'>): PlanRow[] {
  const [program, ...times] = smartSolarScheduleAC;
  const uvType = row(
    'SET_UV_TYPE',
    'AC.PROGRAM_SCHEDULE.SET_UV_TYPE_TITLE',
    'AC.PROGRAM_SCHEDULE.SET_UV_TYPE_SUBTITLE',
  );
  const details = row('PROGRAM_DETAIL', 'AC.PROGRAM_SCHEDULE.PROGRAM_DETAILS', 'AC.PROGRAM_SCHEDULE.EDIT_DETAILS');
  // The UV row stays in the list and is only marked as hidden, so the positions don't shift when
  // the program changes. Without a program, the details row warns.
  return [
    program,
    { ...uvType, hidden: !isProgramNameUV(programName) },
    { ...details, warning: !programName },
    ...times,
  ];
}

export const waterHeaterRows: readonly PlanRow[] = [
  row('WH_PROGRAM_SCHEDULE', 'RVC.SCHEDULE.PROGRAM', 'WH.SCHEDULE_PROGRAM.PROGRAM_TO_SCHEDULE_LABEL'),
  row('TEMPERATURE', 'WH.SCHEDULE_PROGRAM.TEMPERATURE', 'WH.SCHEDULE_PROGRAM.TEMPERATURE_LABEL'),
  row('REPEAT', 'WH.SCHEDULE_PROGRAM.FREQUENCY', 'WH.SCHEDULE_PROGRAM.FREQUENCY_LABEL'),
  row('TIME_RANGE', 'WH.SCHEDULE_PROGRAM.SET_TIME', 'WH.SCHEDULE_PROGRAM.SET_TIME_LABEL'),
];

/** The heading of a section or, without an id, of the whole form. */
export function headerContent(id?: IdentifiersEnergyOptimized) {
  // The id becomes part of the text key, so only ids with such a key may pass. Others, such as
  // TEMPERATURE, get the form's heading and its X.
  return id === 'TIME_RANGE' || id === 'REPEAT'
    ? { headerName: translate(`AC.PROGRAM_SCHEDULE.${id}`), back: true }
    : { headerName: translate('AC.PROGRAM_SCHEDULE.ENERGY_OPTIMIZED'), back: true, withXClose: true };
}
