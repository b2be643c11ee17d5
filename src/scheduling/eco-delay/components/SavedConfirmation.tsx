/*
 * Confirms a save in a popup; its button and its close handler both run the owner's onClose.
 */
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { translate } from '@/app/core/translate';

interface Props {
  isVisible: boolean;
  isActive: boolean;
  onClose: () => void;
}

export function SavedConfirmation({ isVisible, isActive, onClose }: Props) {
  // Switched on gives DW.ECODELAYSTART.SAVED.ON_TITLE and ON_DESCRIPTION, switched off the OFF
  // pair.
  const key = `DW.ECODELAYSTART.SAVED.${isActive ? 'ON' : 'OFF'}`;
  return (
    <Popup.Standard
      isVisible={isVisible}
      illustrationName="SUCCESS"
      contents={[{ title: translate(`${key}_TITLE`), description: translate(`${key}_DESCRIPTION`) }]}
      primaryButton={{ label: translate('GLOBALS.GENERAL.DONE'), onPress: onClose, testID: 'eco-saved' }}
      onCloseHandler={onClose}
    />
  );
}
