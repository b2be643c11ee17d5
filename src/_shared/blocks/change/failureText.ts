import { translate } from '@/app/core/translate';
import type { ChangeAnswer } from '@/app/frame/sendChange';

/** Tells a failed change. `refused` is the text key for one that certainly wasn't made. */
export const failureText = (outcome: ChangeAnswer, refused = 'BLOCKS.DRAFT.NOT_SAVED_DESCRIPTION') =>
  translate(outcome === null ? 'BLOCKS.DRAFT.UNCONFIRMED_DESCRIPTION' : refused);
