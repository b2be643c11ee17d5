import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { withParameters, type ProgramCommand } from '../ProgramCommand';

/** Guided washing also tells the half load by its slot, on dishwashers that keep it in the third. */
export const withHalfLoadSlot = (selected: ProgramCommand, { options }: ApplianceCommands) =>
  options?.opt3 === 'halfLoad' ? withParameters(selected, { opt3: selected.command.parameters.halfLoad }) : selected;
