/*
 * Explains in a bottom sheet how sharing works; the parent owns its visibility and has to change
 * it in closeAction, since nothing is kept here.
 */
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { translate } from '@/app/core/translate';

interface DrawerInfoFamilySharingProps {
  visible: boolean;
  closeAction: () => void;
}

export const DrawerInfoFamilySharing = ({ visible, closeAction }: DrawerInfoFamilySharingProps) => (
  <BottomSheet.Standard
    isVisible={visible}
    onClose={closeAction}
    title={translate('MULTI_ACCOUNT.HOW_SHARING_FAMILY_WORKS')}
    description={translate('MULTI_ACCOUNT.WELCOME_MESSAGE_DESCRIPTION')}
  />
);
