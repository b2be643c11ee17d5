import { translate } from '@/app/core/translate';
import { blockerOf } from '../../engine/model/draft/changeDraft';
import type { Machine, ProgramDraft } from '../../engine/model/draft/ProgramDraft';
import { detailText } from './detailText';

/** Why an option can't be added to those that are on. */
export function conflictText(machine: Machine, draft: ProgramDraft, blocked: string) {
  const { label } = draft.command.parametersUIScreen[blockerOf(machine, draft, blocked) ?? ''] ?? {};
  return label ? detailText('OPTION_RULED_OUT', { option: translate(label) }) : detailText('OPTION_IN_CONFLICT');
}
