import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { families } from '@/_shared/design-system/model/legacyTheme';
import { translate } from '@/app/core/translate';
import { Backdrop } from './Backdrop';
import { ConfirmModalContent } from './ConfirmModalContent';
import { IconContent } from './IconContent';
import { Modal } from './Modal';

interface ConfirmModalProps {
  visible?: boolean;
  title?: string;
  subtitle?: string;
  /** Keys of texts, or texts as they are. */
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
  const { visible, title, subtitle, confirmText = 'GLOBALS.GENERAL.CONFIRM', iconLeftAbsolute, children } = props;
  const { cancelText = 'GLOBALS.GENERAL.CANCEL', ...answers } = props;
  return (
    <Backdrop visible={visible} accessibilityLabel={title} onRequestClose={props.closeModal ?? props.onCancelClick}>
      <Modal {...(!iconLeftAbsolute && { title, subtitle })}>
        <ConfirmModalContent
          hideCancelButton={answers.hideCancelButton}
          cancelText={translate(cancelText)}
          onCancelClick={answers.onCancelClick}
          confirmText={translate(confirmText)}
          onConfirmClick={answers.onConfirmClick}
        >
          {iconLeftAbsolute ? (
            <IconContent
              title={title}
              titleStyle={styles.title}
              subtitle={subtitle}
              style={styles.row}
              textContainerStyle={styles.texts}
            >
              {children}
            </IconContent>
          ) : (
            children
          )}
        </ConfirmModalContent>
      </Modal>
    </Backdrop>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  texts: { flex: 1, gap: 8, paddingTop: 8 },
  title: { fontFamily: families.bold },
});
