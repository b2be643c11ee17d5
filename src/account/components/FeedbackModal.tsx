import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import { IllustratedText, type IllustratedTextProps } from './IllustratedText';
import { ModalPage } from './ModalPage';

interface FeedbackModalProps extends IllustratedTextProps {
  /** "brand" for a success, "error" for a failure. */
  modalType: 'brand' | 'error';
  primaryButton: ButtonRecord;
  secondaryButton?: ButtonRecord;
  onClose: () => void;
}

/** Tells over the whole screen how something has ended. */
export const FeedbackModal = ({
  modalType,
  primaryButton,
  secondaryButton,
  onClose,
  ...message
}: FeedbackModalProps) => (
  <ModalPage
    title={message.title}
    modalType={modalType}
    buttons={{ buttonPrimary: primaryButton, buttonSecondary: secondaryButton }}
    onClose={onClose}
  >
    <IllustratedText {...message} />
  </ModalPage>
);

FeedbackModal.displayName = 'Modals.Feedback';
