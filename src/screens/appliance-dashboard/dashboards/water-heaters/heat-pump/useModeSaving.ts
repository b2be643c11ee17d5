import { useCommandAnswer } from '@/_shared/blocks/settings-page/useCommandAnswer';
import { useAppDispatch } from '@/app/core/hooks';
import { useClosePage } from '@/app/core/useClosePage';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useStart } from '@/appliances/hooks/useStart';
import { CANCEL } from '@/appliances/start/askInTurn';
import { usePlanChange } from '@/scheduling/smart-energy/usePlanChange';
import { useSmartGridOptions } from '@/scheduling/smart-energy/useSmartGridOptions';
import { askAboutEnergyPlan } from '../askAboutEnergyPlan';
import { sendMode, type ModeStart } from '../sendMode';
import { ecoParameters } from './model/ecoPlan';
import type { ModeDraft } from './model/ModeDraft';
import { solarOptions } from './model/solarPlan';

/**
 * Saves the mode page's settings to the energy provider or to the heater. The page closes after the confirmation.
 * `onKept` is called if the person decides to keep their energy plan.
 */
export function useModeSaving(heater: ApplianceRecord, isEco: boolean, onKept: () => void) {
  const { macAddress } = heater;
  const dispatch = useAppDispatch();
  const { options, provider } = useSmartGridOptions(macAddress);
  const command = useCommandAnswer();
  const plan = usePlanChange();
  const closePage = useClosePage();
  const { start, isStarting } = useStart<ModeStart>({
    questions: [
      async (mode, asking) => {
        const answer = await askAboutEnergyPlan(mode, asking);
        if (answer === CANCEL) onKept();
        return answer;
      },
    ],
    send: (mode) => command.submit(() => dispatch(sendMode(macAddress, mode)), closePage),
  });

  function save({ programName, temperature, ecoKind, ecoPlan, solarPlan }: ModeDraft) {
    if (!programName) return;
    if (!isEco) start({ programName, tempSel: temperature });
    else if (ecoKind === 'TIMES') start({ programName, tempSel: temperature, more: ecoParameters(ecoPlan) });
    else {
      const wish = { plan: solarPlan, programName, temperature: temperature ?? 0 };
      plan.submit(solarOptions(heater, options, wish, provider), () => {
        dispatch(sendMode(macAddress, { programName, tempSel: temperature }));
        closePage();
      });
    }
  }
  return {
    save,
    isSaving: isStarting || command.isSaving || plan.isSaving,
    hasFailed: command.hasFailed || plan.hasFailed,
  };
}
