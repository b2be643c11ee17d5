/*
 * Shows the stored energy plan as a row with a switch, a row for creating a plan, or both. The
 * options keep the command of a plan that is switched off, while plan is missing then, and the
 * section tells these cases apart by comparing the two. Pressing the row opens the edit screen;
 * the switch sends the stored options again with the new state.
 */
import { ScheduleRow } from '@/_shared/blocks/schedule/ScheduleRow';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { localTemperature } from '@/app/core/localDegrees';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import { useToday } from '@/app/core/useToday';
import { useApplianceRecord, type ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { isAC } from '@/appliances/model/ApplianceType';
import { programTitle } from '../../forms/model/stepValues';
import { repeatText } from '../../model/repeatText';
import { formOfPlan } from '../model/planForm';
import { setSmartGridOptionsFunction } from '../model/setSmartGridOptionsFunction';
import { isAllDay, windowOf } from '../model/startWindow';
import { usePlanChange } from '../usePlanChange';
import { useSmartGridOptions } from '../useSmartGridOptions';
import { NewPlanRow } from './NewPlanRow';

const { navigate } = NavigationService;

function PlanOf({ appliance }: { appliance: ApplianceRecord }) {
  const { options, plan, provider } = useSmartGridOptions(appliance.macAddress);
  const { submit, isSaving, hasFailed } = usePlanChange({ onlySwitches: true });
  const today = useToday();
  // Has to stay below the hooks, which must run in the same order on every render.
  if (!provider) return null;

  // Taken from the options and not from plan, so that the row survives switching off and can be
  // switched on again.
  const stored = options?.scheduledCommand && formOfPlan(options);
  const degreesText = isAC(appliance.applianceTypeName) ? temperatureText : localTemperature;
  const dateISOstart = plan?.scheduledCommand?.dateISOstart;
  const timezoneOffset = options?.scheduledCommand?.timezoneOffset;
  // While saving, the switch already shows the state asked for: with a plan present, isOn is false
  // until saving ends, and it returns to true if the plan is still there afterwards. The row for a
  // new plan is hidden only while a stored plan is switched on.
  return (
    <PageSection title={translate('AC.DASHBOARD.SMART_GRID_CARD_TITLE')}>
      {stored && (
        <ScheduleRow
          {...windowOf(options)}
          hours={isAllDay(windowOf(options)) ? translate('AC.PROGRAM_SCHEDULE.ALL_DAY') : undefined}
          title={[programTitle(stored.programName), stored.temperature && degreesText(stored.temperature)]
            .filter(Boolean)
            .join(' · ')}
          days={repeatText({ frequency: stored.frequency, days: stored.days, dateISOstart, timezoneOffset }, today)}
          onPress={() => navigate(Screen.EnergyOptimizedSchedule, { providerName: provider, isEdit: true })}
          toggle={{
            isOn: isSaving ? !plan : !!plan,
            // The empty changes leave the program, window and days to the stored options.
            onChange: (isOn) => setSmartGridOptionsFunction(submit, appliance, options, {}, provider, isOn),
            state: isSaving ? 'waiting' : hasFailed ? 'failed' : undefined,
          }}
          testID="energy-plan"
        />
      )}
      {!(plan && stored) && <NewPlanRow />}
    </PageSection>
  );
}

/** The active appliance's energy plan, or a button to create one. Renders nothing without an energy provider. */
export function EnergyPlanSection() {
  const appliance = useApplianceRecord();
  return appliance && <PlanOf key={appliance.macAddress} appliance={appliance} />;
}
