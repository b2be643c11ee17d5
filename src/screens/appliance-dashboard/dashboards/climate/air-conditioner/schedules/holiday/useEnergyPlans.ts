/*
 * Finds out whether an energy plan or a solar scenario would start the unit despite its holiday,
 * and can end both. The plan comes from the smart grid options and the scenario from the unit's
 * inverter, and each has its own reading state. The caller looks at `areUnread` and `startUnit`
 * before saving, and uses `end` for what was found.
 */
import { dateOf } from '@/app/core/dates';
import { useAppDispatch } from '@/app/core/hooks';
import { isOnce } from '@/scheduling/model/frequency';
import { endPlan } from '@/scheduling/smart-energy/endPlan';
import { useSmartGridOptions } from '@/scheduling/smart-energy/useSmartGridOptions';
import { useScheduleChange } from '@/scheduling/useScheduleChange';
import { formOfScenario, scenarioOfForm } from '../../../../energy/model/acScenario';
import { useScenario } from '../../../../energy/scenarios/useScenario';
import { energySlice } from '../../../../energy/state/energySlice';
import type { HolidayTimes } from '../model/holidayRules';

/** The active unit's energy plan and solar scenario: whoever carries them out doesn't know about its holiday. */
export function useEnergyPlans(macAddress: string, { dateISOstart }: HolidayTimes) {
  const dispatch = useAppDispatch();
  const { submit } = useScheduleChange();
  const { plan, ...options } = useSmartGridOptions(macAddress);
  const { inverterMacAddress, scenario, ...rule } = useScenario(macAddress);
  const { frequency, dateISOend } = plan?.scheduledCommand ?? {};
  // A one-time plan that ends by the start of the holiday can stay: one ending on 2026-03-08
  // doesn't affect a holiday from 2026-03-09. A repeating plan is never excluded, whatever its
  // end.
  const isOverBefore = isOnce(frequency) && dateOf(dateISOend) <= dateOf(dateISOstart);
  const ended = isOverBefore ? undefined : plan;
  const hasScenario = !!inverterMacAddress && !!scenario?.isActive;

  /** If this fails, the dashboard or a toast tells. */
  function end() {
    if (ended) dispatch(endPlan(ended));
    if (!hasScenario) return;
    // Goes through the form and back to change `isActive` alone, and passes the stored parameters
    // along so that the scenario keeps its command.
    const body = scenarioOfForm(
      { ...formOfScenario(scenario), isActive: false },
      'AC',
      scenario.command?.parameters ?? {},
    );
    submit(energySlice.actions.createScenario({ inverterMacAddress, applianceMacAddress: macAddress, body }));
  }
  function readAgain() {
    options.readAgain();
    rule.readAgain();
  }
  // A source already known to start the unit doesn't count as unread, but the other one still may,
  // so both flags can be true together.
  return {
    startUnit: !!ended || hasScenario,
    /** There may be one that isn't known here. */
    areUnread: (options.isUnread && !ended) || (!!inverterMacAddress && rule.reading !== 'read' && !hasScenario),
    readAgain,
    end,
  };
}
