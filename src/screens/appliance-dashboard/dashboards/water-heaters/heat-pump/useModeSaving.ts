/*
 * Routes a draft of the mode page along one of two paths and reports the progress of the one last
 * used. Times and modes other than eco go to the heater by way of useStart, which gets the
 * question about the energy plan. A solar draft goes to the energy provider first, with the
 * heater's mode as its follow-up.
 */
import { useState } from 'react';
import { useCommandAnswer } from '@/_shared/blocks/settings-page/useCommandAnswer';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useClosePage } from '@/app/core/useClosePage';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useStart } from '@/appliances/hooks/useStart';
import { usePlanChange } from '@/scheduling/smart-energy/usePlanChange';
import { useSmartGridOptions } from '@/scheduling/smart-energy/useSmartGridOptions';
import { getSolarProvider } from '../../energy/state/getSolarProvider';
import { askAboutEnergyPlan } from '../askAboutEnergyPlan';
import { sendMode, type ModeStart } from '../sendMode';
import { ecoParameters } from './model/ecoPlan';
import type { ModeDraft } from './model/ModeDraft';
import { solarOptions } from './model/solarPlan';

/** Saves the mode page's settings to the energy provider or to the heater. The page closes after the confirmation. */
export function useModeSaving(heater: ApplianceRecord, isEco: boolean) {
  const { macAddress } = heater;
  const dispatch = useAppDispatch();
  const { options, plan: current, provider } = useSmartGridOptions(macAddress, useAppSelector(getSolarProvider));
  const command = useCommandAnswer();
  const plan = usePlanChange();
  const closePage = useClosePage();
  const { start, isStarting } = useStart<ModeStart>({
    questions: [askAboutEnergyPlan],
    send: (mode) => command.submit(() => dispatch(sendMode(macAddress, mode)), closePage),
  });

  /** Whether the last settings were for the energy provider. */
  const [isForPlan, setIsForPlan] = useState(false);
  // Both paths keep their own progress, so the page has to see that of the path taken last.
  const { isSaving, isSaved, outcome } = isForPlan ? plan : command;

  function save({ programName, temperature, ecoKind, ecoPlan, solarPlan }: ModeDraft) {
    // No mode is chosen, for example because the reported one isn't among the page's modes.
    if (!programName) return;
    // Eco times are added for an eco heater mode only, and they go along on the solar path too.
    const mode = { programName, tempSel: temperature, more: isEco ? ecoParameters(ecoPlan, heater) : undefined };
    const isSolar = isEco && ecoKind !== 'TIMES';
    // Has to follow the path just chosen, or the page would show the answer to an earlier save.
    setIsForPlan(isSolar);
    if (!isSolar) start(mode);
    else {
      // The plan needs a number, so a missing temperature becomes 0 here, while the mode keeps it
      // undefined.
      const wish = { plan: solarPlan, programName, temperature: temperature ?? 0 };
      // A plan that already exists stays with its provider; the usual one is for plans that name
      // none.
      plan.submit(solarOptions(heater, options, wish, current?.provider ?? provider), closePage, () =>
        dispatch(sendMode(macAddress, mode)),
      );
    }
  }
  return { save, isSaving: isStarting || isSaving, isSaved, outcome };
}
