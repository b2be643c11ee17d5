/*
 * Lists the pages of a receipt that are still waiting, with progress while they are saved and a
 * retry button otherwise. The list belongs to the caller. Deleting a page first sets its id as the
 * open question, and only the confirmed answer dispatches the removal to the widgets state.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useAssetPicture } from '@/_shared/blocks/pictures/useAssetPicture';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { ReceiptPicture } from '@/app/frame/widgets/state/applianceReceiptCases';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { WarningModal } from '../components/WarningModal';
import { UploadProgress } from '../files/UploadProgress';
import { WarningModalType } from '../model/warningModals';

interface MyReceiptsSummaryProps {
  macAddress: string;
  pictures: readonly ReceiptPicture[];
  /**
   * While true, the bins are gone and progress takes the place of the retry button, so a page
   * can't be deleted from here during its upload.
   */
  isSaving: boolean;
  onRetry: () => void;
}

/** The pages of a receipt that the cloud doesn't have yet. */
export function MyReceiptsSummary({ macAddress, pictures, isSaving, onRetry }: MyReceiptsSummaryProps) {
  const dispatch = useAppDispatch();
  // Shown for each PDF page, whose address isn't used as a picture.
  const sign = useAssetPicture('HUBS.WIDGETS.RECEIPT_PDF');
  // The page whose deletion is being asked about; undefined means that no question is open. It
  // holds the id and not the index, so it still means the same page if the list changes meanwhile.
  const [deleted, setDeleted] = useState<ReceiptPicture['id']>();
  // Has to stand below the hooks, since React needs the same hooks in every render and the list
  // can become empty while this is mounted.
  if (pictures.length === 0) return null;
  return (
    <Box gap={12} padding={16} borderRadius={16} backgroundColorKey="kuv_sem_color_surface_containerLow">
      <Typography variant="body_md_bold">{translate(isSaving ? 'RECEIPTS.SAVING' : 'RECEIPTS.NOT_SAVED')}</Typography>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {pictures.map(({ id, uri, isPdf }, index) => (
          <View key={id}>
            <Picture source={isPdf ? sign : { uri }} width={96} height={128} borderRadius={12} />
            {!isSaving && (
              <View style={styles.bin}>
                <IconButton
                  variant="ghost"
                  iconMonochromeName="icon.cross.delete"
                  accessibilityLabel={translate('RECEIPTS.DELETE_PAGE', { page: index + 1 })}
                  onPress={() => setDeleted(id)}
                />
              </View>
            )}
          </View>
        ))}
      </ScrollView>
      {isSaving ? (
        <UploadProgress />
      ) : (
        <ActionButton variant="secondary" label={translate('GLOBALS.GENERAL.TRY_AGAIN')} onPress={onRetry} />
      )}
      <WarningModal
        type={deleted === undefined ? undefined : WarningModalType.DELETE_RECEIPT}
        onDelete={() =>
          deleted !== undefined &&
          dispatch(widgetsSlice.actions.removeApplianceReceipt({ applianceId: macAddress, receiptId: deleted }))
        }
        onClose={() => setDeleted(undefined)}
      />
    </Box>
  );
}

/**
 * The bin lies over the lower corner of its picture. "end" rather than "right" lets it change
 * sides in right-to-left layouts.
 */
const styles = StyleSheet.create({
  strip: { gap: 12 },
  bin: { position: 'absolute', end: 4, bottom: 4, borderRadius: 24, backgroundColor: colors.solidWhite },
});
