/*
 * Arranges the parts of the schedules page and supplies the few things they don't fetch
 * themselves: the number of programs, the add action and the heater's record for the holiday note.
 * `SavedSchedule` shows nothing in its place, but it has to be mounted here for the toast about a
 * new schedule to appear.
 */
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { ScheduledPrograms } from '@/scheduling/lists/ScheduledPrograms';
import { EnergyPlanSection } from '@/scheduling/smart-energy/components/EnergyPlanSection';
import { HolidayNote } from '@/scheduling/smart-energy/components/HolidayNote';
import { scheduleSlice } from '@/scheduling/state/scheduleSlice';
import { SavedSchedule } from './SavedSchedule';
import { useAddSchedule } from './useAddSchedule';

/** The active water heater's energy plan and schedules. */
export function WaterHeaterSchedules() {
  // Selects a number instead of the list, so that an edited program doesn't count as a change
  // here. At 0 the section has no title.
  const count = useAppSelector((state) => scheduleSlice.selectors.scheduledPrograms(state).length);
  const addSchedule = useAddSchedule();
  const heater = useApplianceRecord();
  return (
    <>
      {heater && <HolidayNote {...heater} />}
      <EnergyPlanSection />
      <PageSection title={count > 0 ? translate('RVC.PROGRAMS_LIST.PROGRAMS_COUNT', { count }) : undefined}>
        <SavedSchedule />
        <ScheduledPrograms onAdd={addSchedule} />
      </PageSection>
    </>
  );
}
