/*
 * Plans an air conditioner's or water heater's program for the provider's hours, or edits the plan
 * that is stored. The values travel from PlanForm into save, which turns them into smart grid
 * options and hands these to submit. The callback given to submit first adjusts an appliance that
 * is already running the plan and then opens the dashboard. Both steps read the store with
 * getState when they run, so the screen doesn't subscribe to those values.
 */
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useThunkAppDispatch } from '@/app/core/hooks';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { showDashboard } from '@/app/frame/navigation/showDashboard';
import { useApplianceRecord, type ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { isAC } from '@/appliances/model/ApplianceType';
import { mapAncillaries } from '@/appliances/model/commandValues';
import {
  getCurrentApplianceTypeOptions,
  getMappedShadowParameters,
  getStartProgram,
} from '@/appliances/state/activeAppliance';
import { isInSmartGridWindow } from './model/startWindow';
import { formOfItem } from '../forms/model/loadForm';
import { programOfForm } from '../model/acPayloads';
import type { SchedulingInfo } from '../model/schedulingInfo';
import { PlanForm } from './components/PlanForm';
import { formOfPlan, newPlanForm } from './model/planForm';
import { smartGridOptionsOf } from './model/setSmartGridOptionsFunction';
import { sendScheduleSetParameters } from './sendSetParameters';
import { usePlanChange } from './usePlanChange';
import { useSmartGridOptions } from './useSmartGridOptions';

function PlanOf({ appliance }: { appliance: ApplianceRecord }) {
  const { isEdit, providerName, selectedProgramItem: item } = useKuvRoute<'EnergyOptimizedSchedule'>().params;
  const store = useStore<AppState>();
  const dispatch = useThunkAppDispatch();
  const { options, plan, provider } = useSmartGridOptions(appliance.macAddress, providerName);
  // Stays undefined if the route asks for an edit but the options hold no command; the screen then
  // acts as for a new plan. It decides the initial form, the note about a replaced plan and what
  // the new options are built on.
  const edited = isEdit && options?.scheduledCommand ? options : undefined;
  const { submit, ...saving } = usePlanChange({ tellsReplaced: !edited });

  /** If the plan's program is running, also sends the new temperature to the appliance, to apply it at once. */
  function bringUpToDate(programName: string, tempSel: unknown) {
    // Read when the callback runs, whereas plan belongs to the render in which save was called. So
    // running describes the plan as it was before this change.
    const { machMode, onOffStatus, tempSel: reported } = getMappedShadowParameters(store.getState());
    const running = plan?.scheduledCommand;
    const runsIt = onOffStatus === '1' && machMode === running?.setupStart?.parameters?.machMode;
    const isSame = programName === running?.scheduledProgram && !!plan && isInSmartGridWindow(plan);
    // Must differ from both the old plan and the reported value. With a plan of '22', saving '24'
    // sends it, unless the appliance already reports '24'. Saving '22' again sends nothing, even
    // if someone has set '20' by hand meanwhile.
    const isChanged = tempSel !== running?.setupStart?.parameters?.tempSel && tempSel !== reported;
    if (runsIt && isSame && isChanged && typeof tempSel === 'string') dispatch(sendScheduleSetParameters({ tempSel }));
  }

  function save(form: SchedulingInfo) {
    const programName = programOfForm(form);
    const changes = {
      ...form,
      // An air conditioner's temperature is among its options.
      temperature: isAC(appliance.applianceTypeName) ? 0 : form.temperature,
      acAncillaryParameters: mapAncillaries(getStartProgram(store.getState())?.[programName]?.ancillaryParameters),
      applianceOptions: getCurrentApplianceTypeOptions(store.getState()) ?? {},
    };
    // Kept in a constant because the callback needs the temperature from the finished command: for
    // an air conditioner the form's own temperature has been replaced by 0 above.
    const next = smartGridOptionsOf(appliance, edited, changes, provider, true);
    submit(next, () => {
      bringUpToDate(programName, next.scheduledCommand?.setupStart?.parameters?.tempSel);
      showDashboard();
    });
  }

  // The key remounts the form when edited appears or goes, for instance when the options arrive
  // after the first render. Without it, state that the form built from the earlier initial values
  // would remain.
  return (
    <PlanForm
      key={String(!!edited)}
      appliance={appliance}
      provider={provider}
      initial={edited ? formOfPlan(edited) : newPlanForm(item && formOfItem(item))}
      replaces={edited ? undefined : plan?.programName}
      onSave={save}
      saving={saving}
    />
  );
}

/** Lets an air conditioner or a water heater run in hours that the energy provider chooses. */
export function EnergyOptimizedScheduleScreen() {
  const appliance = useApplianceRecord();
  return appliance && <PlanOf key={appliance.macAddress} appliance={appliance} />;
}
