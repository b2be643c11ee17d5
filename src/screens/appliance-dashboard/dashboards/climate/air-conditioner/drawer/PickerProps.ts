import type { ParameterDefinitions } from '@/appliances/model/ApplianceCommands';
import type { AcUnit } from '../model/AcUnit';
import type { DrawerDraft } from '../model/parameterChange';

export interface PickerProps {
  unit: AcUnit;
  /** Of the program: only what it takes is offered. */
  definitions: ParameterDefinitions | undefined;
  draft: DrawerDraft;
  onChange: (draft: DrawerDraft) => void;
}
