/*
 * Offers three sources for a receipt in a bottom sheet: camera, gallery and documents. It holds no
 * state: the parent decides whether it is visible, and a press calls `onClose` and then the
 * callback of the chosen source. `isReplacing` changes the title and adds a description, but the
 * choices stay the same.
 */
import { ItemFrame } from '@/_shared/design-system/components/items/ItemFrame';
import { List } from '@/_shared/design-system/components/items/List';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { CameraAndroidIcon, DocumentAndroidIcon, GalleryAndroidIcon } from '@/generated/icons/receipts';

interface AddReceiptSheetProps {
  isVisible: boolean;
  /** There is a receipt already, with all its pages. */
  isReplacing?: boolean;
  onClose: () => void;
  onCamera: () => void;
  onGallery: () => void;
  onDocument: () => void;
}

/** Where a new receipt comes from. */
export function AddReceiptSheet(props: AddReceiptSheetProps) {
  const { isVisible, isReplacing = false, onClose, onCamera, onGallery, onDocument } = props;
  // The translation key also serves as React key and test ID, so it must differ from row to row.
  // With `as const` the rows are tuples, and icon and callback keep their own types when taken
  // apart.
  const sources = [
    ['RECEIPTS.PHOTOGRAPH', CameraAndroidIcon, onCamera],
    ['RECEIPTS.FROM_GALLERY', GalleryAndroidIcon, onGallery],
    ['RECEIPTS.FROM_DOCUMENTS', DocumentAndroidIcon, onDocument],
  ] as const;
  return (
    <BottomSheet.Standard
      isVisible={isVisible}
      onClose={onClose}
      title={translate(isReplacing ? 'RECEIPTS.REPLACE' : 'RECEIPTS.ADD')}
      description={isReplacing ? translate('RECEIPTS.ALL_PAGES') : undefined}
    >
      <List.Item>
        {sources.map(([title, Badge, choose]) => (
          <ItemFrame
            key={title}
            testID={title}
            onPress={() => {
              // The sheet is told to close first, so that this can't affect what the source opens
              // afterwards.
              onClose();
              choose();
            }}
          >
            <Badge width={44} height={44} />
            <Typography variant="body_md_bold">{translate(title)}</Typography>
          </ItemFrame>
        ))}
      </List.Item>
    </BottomSheet.Standard>
  );
}
