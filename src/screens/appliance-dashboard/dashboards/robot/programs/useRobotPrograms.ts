/*
 * Combines the active robot's commands, phase and reported program code into the programs that can
 * be started and the name of the running one.
 */
import { useAppSelector } from '@/app/core/hooks';
import { useParameter } from '@/appliances/hooks/useParameter';
import { RobotPhases } from '@/appliances/model/phases/homePhases';
import type { Phase } from '@/appliances/model/phases/Phase';
import { getActiveApplianceCommands } from '@/appliances/state/activeAppliance';
import { startablePrograms } from '../../../model/programFacts';
import { useRobotPhase } from '../dashboard/useRobotPhase';

/**
 * In any other phase no program counts as running, whatever code the robot reports.
 */
const out = new Set<Phase>([RobotPhases.CLEANING, RobotPhases.PAUSE, RobotPhases.BACK_TO_DOCK]);

/** The active robot's programs, and the running one. */
export function useRobotPrograms() {
  const commands = useAppSelector(getActiveApplianceCommands);
  const phase = useRobotPhase();
  const code = useParameter('prCode');
  const programs = startablePrograms(commands?.startProgram);
  const isOut = out.has(phase);
  // The fixed value may be a number, so 2 has to become '2' before the strict comparison.
  const isRunning = (program: (typeof programs)[number]) => String(program[1].parameters?.prCode?.fixedValue) === code;
  return { programs, running: isOut ? programs.find(isRunning)?.[0] : undefined };
}
