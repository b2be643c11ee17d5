/*
 * Translates a task's optional time into the values of a switch and a time picker, and a changed
 * value back into a time.
 */
import type { SettingSection, SettingValues } from '@/_shared/blocks/settings-page/model/DraftRow';

type Name = 'hasTime' | 'taskTime';

const FIRST_SHOWN = '09:00';

export const timeValues = (taskTime = ''): SettingValues<Name> => ({ hasTime: taskTime ? '1' : '0', taskTime });

/**
 * "0" is truthy too, so switching off gives undefined; `taskTime` counts only when the switch
 * didn't change.
 */
export const withTimeValue = ({ hasTime, taskTime }: Partial<SettingValues<Name>>): string | undefined =>
  hasTime ? (hasTime === '1' ? FIRST_SHOWN : undefined) : taskTime;

/** A task's time, which is optional. */
export const timeSections: readonly SettingSection<Name>[] = [
  {
    rows: [
      { name: 'hasTime', kind: 'switch', title: 'PET.ADD_TASK.HAS_TIME' },
      {
        name: 'taskTime',
        kind: 'time',
        title: 'PET.ADD_TASK.TIME',
        minuteStep: 5,
        isShown: ({ hasTime }) => hasTime === '1',
      },
    ],
  },
];
