/*
 * Draws an error box for a failed change, with the title and description also passed to `Spoken`
 * as one text. The outcome and the connection decide the wording.
 */
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { Spoken } from '@/app/core/Spoken';
import { translate } from '@/app/core/translate';
import { isFailure, type ChangeAnswer } from '@/app/frame/sendChange';
import { failureText } from '../change/failureText';
import { useIsOffline } from '../page-status/useIsOffline';

interface NotSavedNoteProps {
  outcome: ChangeAnswer;
  /**
   * Without it the box has no button.
   */
  onRetry?: () => void;
}

/** Says that a change was refused, or that nobody knows whether it was made. Until then it shows nothing. */
export function NotSavedNote({ outcome, onRetry }: NotSavedNoteProps) {
  const isOffline = useIsOffline();
  // Has to stay below the hook, which must run at every render.
  if (!isFailure(outcome)) return null;

  // `null` means that no answer confirmed or refused the change; the other failure is a refusal.
  const title = translate(outcome === null ? 'BLOCKS.DRAFT.UNCONFIRMED_TITLE' : 'BLOCKS.DRAFT.NOT_SAVED_TITLE');
  const description = failureText(outcome, isOffline ? 'BLOCKS.DRAFT.OFFLINE_DESCRIPTION' : undefined);
  return (
    <Spoken text={`${title}\n${description}`}>
      <InfoBoxStandalone
        type="error"
        title={title}
        description={description}
        button={onRetry && { label: translate('GLOBALS.GENERAL.TRY_AGAIN'), onPress: onRetry }}
      />
    </Spoken>
  );
}
