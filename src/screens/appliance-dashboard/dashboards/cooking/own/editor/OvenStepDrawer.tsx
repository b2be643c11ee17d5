import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { ProgramType, type Contents } from '../../../ovens/model/vocabulary';
import { ProgramOptionsModal } from '../../../ovens/options/ProgramOptionsModal';
import { takesProbe } from '../../../ovens/programs/model/cookingDraft';
import {
  familiesOf,
  filterProgramsFromRecipes,
  getSpecialList,
  getStandardList,
} from '../../../ovens/programs/model/programFamilies';
import type { EditorStep } from '../model/RecipeDraft';
import { boundsOf, withValue, type Oven } from '../model/stepRules';

interface OvenStepDrawerProps {
  step: EditorStep;
  oven: Oven;
  /** Undefined while the drawer is closed. */
  content: Contents | undefined;
  onChange: (step: EditorStep) => void;
  onClose: () => void;
}

/** The drawer's "PROGRAM" is read-only, and its "PROBE" would switch off a setting of the whole recipe. */
const drawerContents: { [Content in Contents]?: Contents } = {
  PROGRAM: 'TYPE_PROGRAMS',
  PROBE: 'TEMPERATURE_TARGET_PROBE',
};

/** All programs are offered, whatever is plugged into the oven now, as the recipe is for later. */
function programsFor({ programs = {}, isProbeSelected }: Oven) {
  const cooks = (program: CommandDefinition) =>
    !familiesOf(program).includes(ProgramType.CLEANING) && (!isProbeSelected || takesProbe({ program }));
  const named = Object.entries(programs).map(([programName, program]) => ({ ...program, programName }));
  const offered = filterProgramsFromRecipes(named).filter(cooks);
  return { standard: getStandardList(offered), special: getSpecialList(offered) };
}

/**
 * The drawer for one value of an oven's step. The program has to be chosen first, as the bounds of the others depend on
 * it.
 */
export function OvenStepDrawer({ step, oven, content, onChange, onClose }: OvenStepDrawerProps) {
  const bounds = boundsOf(step, oven);
  const asked = content && !bounds.program ? 'PROGRAM' : content;
  return (
    <ProgramOptionsModal
      {...bounds}
      content={asked && (drawerContents[asked] ?? asked)}
      values={{
        tempSel: String(step.temperature ?? 0),
        prTime: String(step.duration ?? 0),
        tempSelEmployedProbe1: String(step.temperatureTargetProbe ?? 0),
        preheatStatus: String(step.preheatStatus ?? 0),
      }}
      programName={step.cookingProgram}
      programList={programsFor(oven)}
      updateCurrentProgram={(name) => onChange(withValue(step, 'PROGRAM', name, oven))}
      onConfirm={(chosen) => asked && onChange(withValue(step, asked, Object.values(chosen)[0] ?? '', oven))}
      closeAction={onClose}
    />
  );
}
