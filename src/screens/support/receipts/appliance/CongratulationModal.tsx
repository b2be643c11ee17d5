/*
 * Shows the closing message of the warranty flow in a popup. Its visibility belongs to the caller:
 * the button and the popup's own closing both just call onClose, and the caller has to answer by
 * setting isVisible to false.
 */
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { useAssetPicture } from '@/_shared/blocks/pictures/useAssetPicture';
import { translate } from '@/app/core/translate';

/** Receipt and day of purchase are there: all that the warranty needs. */
export function CongratulationModal({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const picture = useAssetPicture('GENERAL.WARRANTY_CONGRATULATIONS').uri;
  return (
    <Popup.Standard
      isVisible={isVisible}
      mediaUrl={picture}
      contents={[
        {
          title: translate('CVC.VIRTUAL_WALLET.MODAL_TITLE'),
          description: translate('CVC.VIRTUAL_WALLET.MODAL_DESCRIPTION'),
        },
      ]}
      primaryButton={{ label: translate('GLOBALS.GENERAL.GOT_IT'), onPress: onClose }}
      onCloseHandler={onClose}
    />
  );
}
