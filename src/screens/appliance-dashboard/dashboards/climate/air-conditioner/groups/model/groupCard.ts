import { translate } from '@/app/core/translate';
import type { GroupSchedule } from '@/services/model/records/schedules';
import type { AcValues } from '../../model/AcValues';
import type { CardItem } from '../../model/cardValues';
import type { GroupStatus } from './GroupStatus';

const SIMPLE_START = 'PROGRAMS.AC.IOT_SIMPLE_START';

const rows = [
  ['TEMPERATURE', 'tempSel'],
  ['WIND_SPEED', 'windSpeed'],
  ['SILENT', 'muteStatus'],
  ['RAPID_MODE', 'rapidMode'],
] as const;

export const getParamCard = (parameters: AcValues = {}): CardItem[] =>
  rows.flatMap(([name, parameter]) => {
    const val = parameters[parameter];
    return val && val !== '0' ? [{ name, val }] : [];
  });

interface GroupCardFacts {
  command: { programName: string; parameters?: AcValues };
  status: GroupStatus;
  nextSchedule?: GroupSchedule;
  /** Text keys, both. */
  title?: string;
  subtitle?: string;
  editDisabled?: boolean;
  /** The program isn't current: the card isn't highlighted, and doesn't show the next schedule instead. */
  isPlain?: boolean;
  /** Replaces the values of the command. */
  data?: readonly CardItem[];
  detailPress?: () => void;
}

/**
 * The props of a group's `AirConditionerCard`. While the group waits for a schedule, it shows the scheduled program.
 */
export function getAcGroupCard(facts: GroupCardFacts) {
  const { command, status, nextSchedule, title, subtitle, editDisabled = false, isPlain, data, detailPress } = facts;
  const scheduled = !isPlain && status === 'SCHEDULED' && nextSchedule?.isActive ? nextSchedule.command : undefined;
  const detailsBtnDisabled = !scheduled && command.programName === SIMPLE_START;
  return {
    title: translate(scheduled ? (scheduled.programName ?? '') : title || command.programName),
    subtitle: subtitle && translate(subtitle),
    withSubtitle: !!subtitle,
    data: data ?? getParamCard(scheduled ?? command.parameters),
    bluCard: !isPlain && !scheduled,
    isFavorite: false,
    detailsBtnDisabled,
    editDisabled: editDisabled || detailsBtnDisabled,
    detailPress,
  };
}
