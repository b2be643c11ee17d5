/*
 * Lets the user choose one weekday and a time. The drawer and the weekday picker work with a list
 * of days, so the single day is wrapped in a list on the way in and taken out again for
 * `onConfirm`.
 */
import { OptionDrawer } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { TimeWheels } from '@/_shared/blocks/option-drawer/TimeWheels';
import { WeekdayPicker } from '@/_shared/blocks/schedule/WeekdayPicker';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import type { DayAndHour } from '../model/reminders';

interface DayAndHourDrawerProps {
  isVisible: boolean;
  value: DayAndHour | undefined;
  onConfirm: (when: DayAndHour) => void;
  onClose: () => void;
}

export function DayAndHourDrawer({ value, onConfirm, ...drawer }: DayAndHourDrawerProps) {
  // For example, `{ day: 3, time: '08:30' }` becomes `{ days: [3], time: '08:30' }`. The check is
  // on `value` and not on its day, so day 0 is kept. Without a value, the fields start at 10:00
  // with no day, but the drawer still gets undefined as its `value`.
  const first = { days: value ? [value.day] : [], time: value?.time ?? '10:00' };
  return (
    <OptionDrawer
      {...drawer}
      title={translate('AP.Q_BREVIA.DAY_AND_HOUR')}
      description={translate('AP.Q_BREVIA.DAY_AND_HOUR_DRAWER')}
      confirmLabel={translate('GLOBALS.GENERAL.SAVE_SCHEDULE')}
      value={value && first}
      problemOf={({ days }) => (days.length > 0 ? undefined : translate('AP.Q_BREVIA.CHOOSE_WEEKDAY'))}
      onConfirm={({ days: [day = 0], time }) => onConfirm({ day, time })}
    >
      {(tried = first, onChange) => (
        <>
          <Typography variant="body_md_bold">{translate('AP.Q_BREVIA.DAYS')}</Typography>
          <WeekdayPicker isSingle days={tried.days} onChange={(days) => onChange({ ...tried, days })} />
          <Typography variant="body_md_bold">{translate('AP.Q_BREVIA.HOURS')}</Typography>
          <TimeWheels value={tried.time} minuteStep={5} onChange={(time) => onChange({ ...tried, time })} />
        </>
      )}
    </OptionDrawer>
  );
}
