/*
 * Draws a pressable preview whose content depends on what is there already. A picture is shown
 * whole as soon as it has a URI; before that there is a spinner while loading, or the PDF sign for
 * a document. A document with a picture carries the sign in its corner, so that it can be told
 * from a photo.
 */
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Spinner } from '@/_shared/design-system/components/Spinner';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useAssetPicture } from '@/_shared/blocks/pictures/useAssetPicture';
import { translate } from '@/app/core/translate';

interface ReceiptPreviewProps {
  /** Of the photo, or of the picture that shows a document. */
  uri?: string;
  /**
   * Without a `uri` a document takes a height of 200 instead of 360.
   */
  isPdf?: boolean;
  /**
   * Counts only while there is no `uri`; a picture that is there isn't replaced by the spinner.
   */
  isLoading?: boolean;
  onPress: () => void;
}

/** A receipt as one sees it. A press opens the photo or the document itself. */
export function ReceiptPreview({ uri, isPdf = false, isLoading = false, onPress }: ReceiptPreviewProps) {
  // Called for photos as well, since a hook can't be called conditionally.
  const sign = useAssetPicture('HUBS.WIDGETS.RECEIPT_PDF');
  return (
    <CustomPressable
      accessibilityLabel={translate(isPdf ? 'RECEIPTS.OPEN_DOCUMENT' : 'RECEIPTS.OPEN_PHOTO')}
      onPress={onPress}
      style={[styles.frame, { height: isPdf && !uri ? 200 : 360 }]}
      testID={isPdf ? 'receipt-document' : 'receipt-photo'}
    >
      {isLoading && !uri ? (
        <Spinner size={32} color={colors.veniceBlu} />
      ) : (
        <Picture source={uri ? { uri } : isPdf ? sign : undefined} resizeMode={uri ? 'contain' : 'cover'} />
      )}
      {isPdf && !!uri && (
        <View style={styles.sign}>
          <Picture source={sign} width={56} height={56} borderRadius={8} />
        </View>
      )}
    </CustomPressable>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', width: '100%', overflow: 'hidden', borderRadius: 16 },
  sign: { position: 'absolute', end: 12, bottom: 12 },
});
