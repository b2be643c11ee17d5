import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { translate } from '@/app/core/translate';
import { wineCellarSlice } from '../../state/wineCellarSlice';
import { showWines } from '../showWines';
import { useWineChange } from '../useWineChange';

/** Asks before a wine goes with all its bottles, and leaves its page when it has. */
export function RemoveWineDialog({ id, onClose }: { id: string; onClose: () => void }) {
  const { submit, isSaving, hasFailed } = useWineChange();
  return (
    <Popup.Standard
      isVisible
      contents={[
        {
          title: translate('WC.EDIT_BOTTLE.DELETE_QUESTION'),
          description: translate(hasFailed ? 'WC.CHANGE_FAILED' : 'WC.EDIT_BOTTLE.DELETE_DESCRIPTION'),
        },
      ]}
      primaryButton={{
        label: translate(hasFailed ? 'GLOBALS.GENERAL.TRY_AGAIN' : 'WC.EDIT_BOTTLE.DELETE'),
        variant: 'dangerPrimary',
        isLoading: isSaving,
        onPress: () => submit(wineCellarSlice.actions.deleteBottle(id), showWines),
        testID: 'confirm-removal',
      }}
      ghostButton={{ label: translate('GLOBALS.GENERAL.CANCEL'), isDisabled: isSaving, onPress: onClose }}
      onCloseHandler={isSaving ? undefined : onClose}
    />
  );
}
