/*
 * Decides what the toaster's dashboard shows below its header: a card for the running program, or
 * the programs that can be started. The container takes the record and the phase from the active
 * appliance and passes both down. The running card is filled with the values that the toaster
 * reports, so it shows what the toaster is doing even if the settings sent were different.
 */
import { useAppSelector } from '@/app/core/hooks';
import { useApplianceRecord, type ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import type { Appliance } from '@/appliances/model/Appliance';
import type { Phase } from '@/appliances/model/phases/Phase';
import { activeApplianceStatus, getStartProgram } from '@/appliances/state/activeAppliance';
import { MoreRows } from '../../../components/MoreRows';
import type { DashboardBodyProps } from '../../../model/dashboardBodies';
import { CookingFrame } from '../dashboard/CookingFrame';
import { hasProgram, runningCommand } from '../dashboard/model/runningCommand';
import { openRecipe } from '../dashboard/openCooking';
import { isRecipeId } from '../model/toasterCommands';
import { ApplianceDashboardHeaderToaster } from './ApplianceDashboardHeaderToaster';
import { TOAST_SETTINGS, toasterCard, type ToastSettings } from './model/toasterCard';
import { ToasterProgramCard } from './ToasterProgramCard';
import { ToasterPrograms } from './ToasterPrograms';

/**
 * Flattens the reported parameters into plain values: a shadeLevel whose parNewVal is '4' becomes
 * shadeLevel: '4'. A parameter that isn't reported keeps its name with the value undefined.
 */
const reportedSettings = (toaster: Appliance | undefined): ToastSettings =>
  Object.fromEntries(
    ([...TOAST_SETTINGS, 'recipeId'] as const).map((name) => [
      name,
      toaster?.lastShadow?.parameters?.[name]?.parNewVal,
    ]),
  );

function RunningToast() {
  const running = useFromAppliance(reportedSettings);
  // The generic name is used when no program name is found for the reported values. A recipe's
  // title still takes precedence over it in toasterCard.
  const { programName = 'OV.COMMON.GENERIC_PROGRAM' } = runningCommand(running, useAppSelector(getStartProgram));
  // The card can be pressed only if this is a valid recipe id. The suffix is added for opening the
  // recipe, so '12' leads to '12#TO'.
  const { recipeId } = running;
  return (
    <ToasterProgramCard
      {...toasterCard({ command: { programName } }, running)}
      isStarted
      onPress={isRecipeId(recipeId) ? () => openRecipe(`${recipeId}#TO`) : undefined}
    />
  );
}

function ToasterDashboardBody({ toaster, phase }: { toaster: ApplianceRecord; phase: Phase | undefined }) {
  // Processing counts as running on its own, whatever hasProgram says about the phase.
  const isProcessing = phase === 'PROCESSING';
  return (
    <CookingFrame
      macAddress={toaster.macAddress}
      hero={<ApplianceDashboardHeaderToaster toaster={toaster} phase={phase} />}
    >
      {isProcessing || hasProgram(phase) ? <RunningToast /> : <ToasterPrograms toaster={toaster} />}
      <MoreRows appliance={toaster} hasPrograms />
    </CookingFrame>
  );
}

export function ToasterDashboardContainer({ macAddress }: DashboardBodyProps) {
  const toaster = useApplianceRecord();
  const phase = useAppSelector(activeApplianceStatus);
  // Nothing is drawn until there is a record. The key makes React mount a new body for another
  // address, so no local state is carried over from one toaster to the next.
  return toaster && <ToasterDashboardBody key={macAddress} toaster={toaster} phase={phase} />;
}
