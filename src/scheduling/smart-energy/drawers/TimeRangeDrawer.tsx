/*
 * Lets the user choose between starting at any time of day and starting within set hours. The
 * tried value holds the choice and both times side by side, so switching to all day and back keeps
 * the times. On confirming, the choice is taken off again and only a window reaches the form,
 * through withWindow.
 */
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { OptionDrawer } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { SlotTimes } from '@/_shared/blocks/schedule/SlotDrawer';
import { translate } from '@/app/core/translate';
import type { StepDrawerProps } from '../../forms/model/StepDrawer';
import { windowOfForm, withWindow } from '../model/planForm';
import { headerContent } from '../model/planRows';
import { ALL_DAY, SUNNY_HOURS } from '../model/startWindow';
import { OptionsSelection } from '../model/vocabulary';

/** All day, or between two times. */
export function TimeRangeDrawer({ drawer, form, onConfirm }: StepDrawerProps) {
  const isManual = form.optionSelected === OptionsSelection.MANUAL;
  // Without a manual window the times start from SUNNY_HOURS, so choosing certain hours offers
  // those first. They aren't stored unless that choice is confirmed; all day stores ALL_DAY
  // instead. Equal times are refused for a manual window only, and a start later than the end
  // passes this check.
  const value = { isManual, ...(isManual ? windowOfForm(form) : SUNNY_HOURS) };
  const { headerName } = headerContent('TIME_RANGE');
  return (
    <OptionDrawer
      {...drawer}
      title={headerName}
      value={value}
      problemOf={(tried) =>
        tried.isManual && tried.start === tried.end ? translate('BLOCKS.SCHEDULE.NO_LENGTH') : undefined
      }
      onConfirm={({ isManual: hasTimes, ...window }) => onConfirm({ changes: withWindow(hasTimes ? window : ALL_DAY) })}
    >
      {(tried = value, onChange) => (
        <>
          <OneChoice
            accessibilityLabel={headerName}
            layout="tiles"
            choices={[
              { value: false, label: translate('AC.PROGRAM_SCHEDULE.ALL_DAY') },
              { value: true, label: translate('SMART_ENERGY.PLAN.CERTAIN_HOURS') },
            ]}
            value={tried.isManual}
            onChange={(hasTimes) => onChange({ ...tried, isManual: hasTimes })}
          />
          {tried.isManual && <SlotTimes slot={tried} onChange={onChange} minuteStep={5} />}
        </>
      )}
    </OptionDrawer>
  );
}
