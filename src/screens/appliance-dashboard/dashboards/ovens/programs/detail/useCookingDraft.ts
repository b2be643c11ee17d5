import { useState } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { useParameter } from '@/appliances/hooks/useParameter';
import { isMW } from '@/appliances/model/ApplianceType';
import { getActiveApplianceType, getSettingsSetParameters, getStartProgram } from '@/appliances/state/activeAppliance';
import { withParameters, type CommandSource, type Values } from '@/programs/engine/model/ProgramCommand';
import { textsOf } from '@/programs/engine/model/values';
import type { Bounds } from '../../options/model/cookingSettings';
import { getProbeAtHand, getProbeSupport } from '../../state/getProbeAtHand';
import { getCoreGoal } from '../../state/ovenFacts';
import {
  cooksWithProbe,
  openCookingDraft,
  withEarlierProbe,
  withinBounds,
  withProbeChoice,
  withTimeForCore,
  type ProbeChoice,
} from '../model/cookingDraft';
import { connectedProbeTargets, temperatureCap } from '../model/probeRules';

interface Options {
  isRunning?: boolean;
  /** With the probe, a duration that nobody has chosen is long enough for a roast. */
  isTimedForRoast?: boolean;
}

/**
 * The draft of a program for the active oven or microwave. Only use it after the appliance's programs have been loaded.
 */
export function useCookingDraft(selected: CommandSource, { isRunning = false, isTimedForRoast }: Options = {}) {
  const catalogue = useAppSelector(getStartProgram);
  const anyProgram = useAppSelector(getSettingsSetParameters);
  const isMWProgram = useAppSelector((state) => isMW(getActiveApplianceType(state)));
  const probeSupport = useAppSelector(getProbeSupport);
  const target = useAppSelector(getCoreGoal);
  const idProbe = useAppSelector((state) => getProbeAtHand(state).idProbe);

  const programOf = ({ command }: CommandSource) => catalogue?.[command?.programName ?? ''] ?? anyProgram;
  const [opened, setOpened] = useState(() => {
    const draft = openCookingDraft(selected, programOf(selected));
    if (!isRunning) return withEarlierProbe(draft, programOf(selected), selected, idProbe);
    // A microwave starts the program anew, and only takes what that allows.
    if (isMWProgram) return target ? withProbeChoice(draft, programOf(selected), { target, idProbe }) : draft;
    // Copies the original values: an oven may run without a duration, and a probe in use limits the temperature.
    const { prTime, tempSelEmployedProbe1 } = textsOf(selected.command?.parameters);
    return withParameters(draft, { prTime, tempSelEmployedProbe1 });
  });
  const [chosen, setDraft] = useState(opened);
  const [isTimeChosen, setIsTimeChosen] = useState(false);

  // Somebody may set another temperature or power at the appliance while the page is open.
  const reported = { tempSel: useParameter('tempSel'), powerSel: useParameter('powerSel') };
  const { parameters } = opened.command;
  const news = Object.entries(isMWProgram ? withinBounds(reported, programOf(opened)) : reported).filter(
    ([name, value]) => isRunning && parameters[name] && value && value !== parameters[name],
  );
  if (news.length > 0) {
    const untouched = news.filter(([name]) => chosen.command.parameters[name] === parameters[name]);
    setOpened(withParameters(opened, Object.fromEntries(news)));
    setDraft(withParameters(chosen, Object.fromEntries(untouched)));
  }

  const program = programOf(chosen);
  const withProbe = cooksWithProbe(chosen);
  const draft =
    isTimedForRoast && withProbe && !isTimeChosen
      ? withParameters(chosen, withTimeForCore(chosen.command.parameters, program))
      : chosen;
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
    change(changes: Values) {
      if (changes.prTime) setIsTimeChosen(true);
      setDraft((present) => withParameters(present, changes));
    },
    chooseProbe: (choice: ProbeChoice) => setDraft((present) => withProbeChoice(present, program, choice)),
    updateCurrentProgram(programName: string) {
      setIsTimeChosen(false);
      setDraft(openCookingDraft({ command: { programName } }, catalogue?.[programName]));
    },
  };
}

export type CookingDraft = ReturnType<typeof useCookingDraft>;
