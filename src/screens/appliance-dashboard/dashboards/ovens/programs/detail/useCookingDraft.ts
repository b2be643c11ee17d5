import { useState } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { useParameter } from '@/appliances/hooks/useParameter';
import { isMW } from '@/appliances/model/ApplianceType';
import { getActiveApplianceType, getSettingsSetParameters, getStartProgram } from '@/appliances/state/activeAppliance';
import { withParameters, type CommandSource, type Values } from '@/programs/engine/model/ProgramCommand';
import { textsOf } from '@/programs/engine/model/values';
import type { Bounds } from '../../options/model/cookingSettings';
import { getProbeSupport } from '../../state/getProbeAtHand';
import { cooksWithProbe, openCookingDraft, withProbeChoice, type ProbeChoice } from '../model/cookingDraft';
import { connectedProbeTargets, temperatureCap } from '../model/probeRules';

/**
 * The draft of a program for the active oven or microwave. Only use it after the appliance's programs have been loaded.
 */
export function useCookingDraft(selected: CommandSource, { isRunning = false } = {}) {
  const catalogue = useAppSelector(getStartProgram);
  const anyProgram = useAppSelector(getSettingsSetParameters);
  const isMWProgram = useAppSelector((state) => isMW(getActiveApplianceType(state)));
  const probeSupport = useAppSelector(getProbeSupport);

  const programOf = ({ command }: CommandSource) => catalogue?.[command?.programName ?? ''] ?? anyProgram;
  const [opened, setOpened] = useState(() => {
    const draft = openCookingDraft(selected, programOf(selected));
    if (!isRunning) return draft;
    // Copies the original values: an oven may run without a duration, and a probe in use limits the temperature.
    const { prTime, tempSelEmployedProbe1 } = textsOf(selected.command?.parameters);
    return withParameters(draft, { prTime, tempSelEmployedProbe1 });
  });
  const [draft, setDraft] = useState(opened);

  // Somebody may set another temperature at the oven while the page is open.
  const reported = { tempSel: useParameter('tempSel') };
  const { tempSel } = opened.command.parameters;
  if (isRunning && tempSel && reported.tempSel && reported.tempSel !== tempSel) {
    setOpened(withParameters(opened, reported));
    if (draft.command.parameters.tempSel === tempSel) setDraft(withParameters(draft, reported));
  }

  const program = programOf(draft);
  const withProbe = cooksWithProbe(draft);
  const bounds: Bounds = {
    program,
    isMWProgram,
    maxTemperatureFromProgramRules: temperatureCap(draft, program, { ...probeSupport, withProbe }),
    probeInfoProgramRules: connectedProbeTargets(program),
  };

  return {
    draft,
    opened,
    bounds,
    withProbe,
    /** The program was started at the appliance, and isn't in the catalogue. */
    isGeneric: !catalogue?.[draft.command.programName],
    change: (changes: Values) => setDraft((present) => withParameters(present, changes)),
    chooseProbe: (choice: ProbeChoice) => setDraft((present) => withProbeChoice(present, program, choice)),
    updateCurrentProgram: (programName: string) =>
      setDraft(openCookingDraft({ command: { programName } }, catalogue?.[programName])),
  };
}

export type CookingDraft = ReturnType<typeof useCookingDraft>;
