/*
 * Turns advice into a draft for the active appliance and derives everything else from that draft:
 * the card, the program's page and the start. The result has one of three shapes: `waiting` while
 * there are no start commands, an empty object if there is no advice or no matching program, and
 * otherwise `program`. All hooks run before the first return, because their order must not change
 * between renders.
 */
import { useMemo } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { getActiveApplianceCommands } from '@/appliances/state/activeAppliance';
import type { ProgramDetailParams } from '@/programs/detail/model/routes';
import { withHalfLoadSlot } from '@/programs/engine/model/commands/withHalfLoadSlot';
import { commandToSend } from '@/programs/engine/model/draft/commandToSend';
import { commandOf } from '@/programs/engine/model/draft/ProgramDraft';
import { figuresOf } from '@/programs/engine/model/draft/readDraft';
import { useProgramsStatus } from '@/programs/list/hooks/useProgramsStatus';
import { useStartObstacle } from '@/programs/start/useStartObstacle';
import { useStartProgram } from '@/programs/start/useStartProgram';
import { programDetailRoute } from '@/programs/state/programDetailRoute';
import { useGoToProgramCycleDetail } from '@/programs/useGoToProgramCycleDetail';
import type { ProgramAdvice } from '@/services/model/records/programAdvice';
import { describeProgram } from '../../laundry/programs/describeProgram';
import { draftOfAdvice, type AdviceKind } from './model/draftOfAdvice';

/** Additional parameters for the program's page. */
export type DetailExtras = Omit<ProgramDetailParams, 'selectedCommandValues' | 'isOnlyWashing'>;

/** Converts a suggestion to a program of the active appliance: its card, which opens its page, and its start. */
export function useSuggestion(kind: AdviceKind, advice: ProgramAdvice | null | undefined, extras?: DetailExtras) {
  // The store itself is needed because the route is only read when the card is pressed; a selector
  // would render again for each change of it.
  const store = useStore<AppState>();
  const appliance = useApplianceRecord();
  const commands = useAppSelector(getActiveApplianceCommands);
  const programs = useProgramsStatus();
  const { navigateToProgramDetail } = useGoToProgramCycleDetail();
  const { start, isStarting } = useStartProgram('suggestion');
  const disabledReason = useStartObstacle();
  const machine = useMemo(() => appliance && commands && { appliance, commands }, [appliance, commands]);
  // Compares advice by identity, so a caller that builds a new object on every render has the
  // draft computed anew each time.
  const draft = useMemo(() => machine && advice && draftOfAdvice(machine, kind, advice), [machine, kind, advice]);

  if (!machine?.commands.startProgram) return { waiting: programs };
  if (!draft) return {};

  const selected = commandOf(draft);
  // The same test as in draftOfAdvice: a dry level that is missing or 0 means washing only, so the
  // program's page and the draft agree.
  const isOnlyWashing = !advice?.dryLevel;
  function openDetail() {
    // The extras are only passed on if the route is another screen than NewProgramCycleDetails;
    // otherwise the common navigation is used and they are dropped.
    const route = programDetailRoute(store.getState());
    if (!extras || route === Screen.NewProgramCycleDetails)
      navigateToProgramDetail({ program: selected, isOnlyWashing });
    else NavigationService.navigate(route, { ...extras, selectedCommandValues: selected, isOnlyWashing });
  }
  return {
    program: {
      selected,
      card: {
        ...describeProgram(selected, machine.appliance, machine.commands.startProgram),
        onDetailPress: openDetail,
      },
      start() {
        // The command is built from the draft at the moment of starting, not from `selected`,
        // which serves the card and the page. Only dishes get the additional step for half load.
        const command = commandToSend(machine, draft);
        start(
          kind === 'dishes' ? withHalfLoadSlot(command, machine.commands) : command,
          figuresOf(machine, draft).minutes,
        );
      },
      isStarting,
      /** Why the appliance can't start a program now. */
      disabledReason,
    },
  };
}

export type Suggestion = ReturnType<typeof useSuggestion>;
