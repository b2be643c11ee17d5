import type { ParameterDefinitions } from '@/appliances/model/ApplianceCommands';
import type { AcUnit } from '../model/AcUnit';
import type { DrawerDraft } from '../model/parameterChange';

export interface PickerProps {
  unit: AcUnit;
  /** The program's parameter definitions. Only values that they allow are offered. */
  definitions: ParameterDefinitions | undefined;
  draft: DrawerDraft;
  onChange: (draft: DrawerDraft) => void;
}
