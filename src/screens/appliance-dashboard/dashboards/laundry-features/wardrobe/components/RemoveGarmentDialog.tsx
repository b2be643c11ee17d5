import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { garmentsSlice } from '../../state/garmentsSlice';
import { useGarmentChange } from '../useGarmentChange';

/** Asks before a garment goes, says when it couldn't, and leaves its page when it has. */
export function RemoveGarmentDialog({ id, onClose }: { id: string; onClose: () => void }) {
  const { submit, isSaving, hasFailed } = useGarmentChange(NavigationService.goBack);
  return (
    <Popup.Standard
      isVisible
      contents={[
        {
          title: translate('WARDROBE.REMOVE_QUESTION'),
          description: translate(hasFailed ? 'WARDROBE.NOT_REMOVED' : 'WARDROBE.REMOVE_DESCRIPTION'),
        },
      ]}
      primaryButton={{
        label: translate(hasFailed ? 'GLOBALS.GENERAL.TRY_AGAIN' : 'GLOBALS.GENERAL.REMOVE'),
        variant: 'dangerPrimary',
        isLoading: isSaving,
        onPress: () => submit(garmentsSlice.actions.deleteLabelInventoryItem(id)),
        testID: 'confirm-removal',
      }}
      ghostButton={{ label: translate('GLOBALS.GENERAL.CANCEL'), isDisabled: isSaving, onPress: onClose }}
      onCloseHandler={isSaving ? undefined : onClose}
    />
  );
}
