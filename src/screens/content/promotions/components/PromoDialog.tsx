/*
 * Frames a promotion's content as a card in a modal, with its buttons in the footer.
 */
import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { ButtonGroup, type ButtonGroupProps } from '@/_shared/design-system/components/button/ButtonGroup';
import { CustomModal } from '@/_shared/design-system/components/popup/CustomModal';
import { PopupCard } from '@/_shared/design-system/components/popup/PopupCard';
import { translate } from '@/app/core/translate';

interface PromoDialogProps {
  buttons: ButtonGroupProps;
  /**
   * Called by the modal as well as by the card, so both ways of closing end alike. The dialog
   * keeps no state: it's visible until its parent stops rendering it.
   */
  onClose: () => void;
  children: ReactNode;
}

/** Taps outside the card don't close it, as a promotion is only shown once. */
export const PromoDialog = ({ buttons, onClose, children }: PromoDialogProps) => (
  <CustomModal isVisible onClose={onClose} accessibilityLabel={translate('PROMO.TITLE')}>
    <Box flex={1} width="100%" alignItems="center" justifyContent="center">
      <PopupCard onClose={onClose} footer={<ButtonGroup {...buttons} />}>
        {children}
      </PopupCard>
    </Box>
  </CustomModal>
);
