/*
 * Shows a title and a description in a standard bottom sheet. It holds no state: the caller owns
 * `visible` and has to set it to false in `closeAction`, or the sheet stays requested.
 */
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { Divider } from './Divider';
import { TypedText } from './TypedText';

interface InfoDrawerModalProps {
  visible?: boolean;
  closeAction?: () => void;
  mainTitle?: string;
  description?: string;
}

/** Explains something in a drawer. */
export const InfoDrawerModal = ({ visible, closeAction, mainTitle, description }: InfoDrawerModalProps) => (
  <BottomSheet.Standard title={mainTitle?.toLocaleUpperCase()} isVisible={visible} onClose={closeAction}>
    <Divider />
    <TypedText type="DEFAULT">{description}</TypedText>
  </BottomSheet.Standard>
);
