/*
 * Builds a confirmation dialog from design system parts: the texts and an optional icon go into a
 * card, the two answers into its footer. It holds no state of its own. The footer buttons only
 * call the handlers passed in, so a caller that wants the dialog gone after an answer has to set
 * visible to false or unmount it.
 */
import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { ButtonGroup } from '@/_shared/design-system/components/button/ButtonGroup';
import { CustomModal } from '@/_shared/design-system/components/popup/CustomModal';
import { PopupCard } from '@/_shared/design-system/components/popup/PopupCard';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';

interface ConfirmModalProps {
  visible?: boolean;
  title?: string;
  subtitle?: string;
  /** Text keys or finished texts. */
  confirmText?: string;
  cancelText?: string;
  hideCancelButton?: boolean;
  onConfirmClick?: () => void;
  onCancelClick?: () => void;
  /** Closes the dialog without an answer. */
  closeModal?: () => void;
  /** The icon in `children` stands beside the texts instead of above them. */
  iconLeftAbsolute?: boolean;
  children?: ReactNode;
}

/** A whole dialog that asks for a "yes". */
export function ConfirmModal(props: ConfirmModalProps) {
  // visible defaults to true, so mounting the dialog is enough to show it.
  const { visible = true, title, subtitle, iconLeftAbsolute, hideCancelButton, children } = props;
  // An empty cancelText isn't replaced by the default, because only undefined is, and it takes the
  // cancel button away just as hideCancelButton does.
  const { confirmText = 'GLOBALS.GENERAL.CONFIRM', cancelText = 'GLOBALS.GENERAL.CANCEL' } = props;
  // Without closeModal, closing the dialog without an answer counts as cancelling, even where the
  // cancel button is hidden.
  const { onConfirmClick, onCancelClick, closeModal = onCancelClick } = props;
  const confirm = { label: translate(confirmText), onPress: () => onConfirmClick?.() };
  const cancel = { label: translate(cancelText), onPress: () => onCancelClick?.() };
  return (
    <CustomModal
      isVisible={visible}
      onClose={closeModal}
      accessibilityLabel={title ?? translate('GLOBALS.GENERAL.ATTENTION')}
    >
      <PopupCard
        footer={
          <ButtonGroup buttonPrimary={confirm} buttonGhost={cancelText && !hideCancelButton ? cancel : undefined} />
        }
      >
        <Box flexDirection="row" gap={12}>
          {iconLeftAbsolute && children}
          <Box flex={1} gap={4}>
            {!!title && <SectionTitle>{title}</SectionTitle>}
            {!!subtitle && (
              <Typography variant="body_md_regular" color={colors.doveGrey}>
                {subtitle}
              </Typography>
            )}
          </Box>
        </Box>
        {!iconLeftAbsolute && children}
      </PopupCard>
    </CustomModal>
  );
}
