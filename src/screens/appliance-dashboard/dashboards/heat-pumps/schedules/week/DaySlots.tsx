/*
 * Draws one slot editor for each group of days that share their slots, and a warning below them
 * for hot water. The component keeps no week of its own: a change in one editor is applied to all
 * days of its group, and the resulting week goes to `onChange` as a whole.
 */
import { TimeSlotEditor } from '@/_shared/blocks/schedule/TimeSlotEditor';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { Item } from '@/_shared/design-system/components/items/Item';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import { useWaterWarning } from '../../../water-heaters/useWaterWarning';
import type { WeeklyForm } from '../model/weeklyForm';
import { aligned, getDays, givesWay, type HeatingSlot, type Week } from '../model/weekPlan';
import { useTemperatureRange } from '../useTemperatureRange';

/**
 * What a newly added slot starts with; the stepper then changes its temperature.
 */
const ofRooms: HeatingSlot = { start: '06:00', end: '08:00', temperature: 21 };
const ofWater: HeatingSlot = { start: '05:00', end: '07:00', temperature: 48 };

interface Props {
  form: WeeklyForm;
  isWaterTank: boolean;
  onChange: (week: Week) => void;
}

/** The time slots of a week, for each group of days. */
export function DaySlots({ form: { week, weekType }, isWaterTank, onChange }: Props) {
  const range = useTemperatureRange(isWaterTank ? 'tempSelDhw' : 'tempSelZ1');
  // Looks at the aligned week, as slots of days that aren't shown won't be saved. If only Saturday
  // has 60 °C and the rest 48 °C, the result is 60 for type 2 but 48 for type 0. It is undefined
  // for a week without slots.
  const [hottest] = aligned(week, weekType)
    .flat()
    .map(({ temperature }) => temperature)
    .sort((a, b) => b - a);
  // The hook has to be called for rooms too, so they pass undefined instead of skipping it.
  const warning = useWaterWarning(isWaterTank ? hottest : undefined);
  const days = getDays(week, weekType).map(({ label, slots, change }) => (
    <PageSection key={label} title={label}>
      <TimeSlotEditor
        slots={slots}
        newSlot={isWaterTank ? ofWater : ofRooms}
        givesWay={givesWay}
        describe={({ temperature }) => temperatureText(temperature)}
        renderMore={(slot, changeSlot) => (
          <Item.Stepper
            title={translate('GLOBALS.GENERAL.TEMPERATURE')}
            {...range}
            unit="°C"
            value={slot.temperature}
            onChange={(temperature) => changeSlot({ ...slot, temperature })}
          />
        )}
        onChange={(changed) => onChange(change(changed))}
      />
    </PageSection>
  ));
  return (
    <>
      {days}
      {warning && <InfoBox.Standalone type="warning" description={warning} />}
    </>
  );
}
