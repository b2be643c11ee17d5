/*
 * Offers sharing, saving and deleting for the media that are checked in the gallery's state, and
 * draws nothing when none are. Sharing and saving go through the demo guard and then through
 * perform, which marks the pressed button as busy. Deleting has no function in the button list, so
 * its press opens a question instead, and only a confirmed answer dispatches the deletion.
 */
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { getIntegratedCameraMacAddress } from '@/appliances/state/applianceFacts';
import { useOutsideDemo } from '@/appliances/hooks/useOutsideDemo';
import { GlyphMap } from '@/generated/icons/glyphs';
import { Download } from '@/generated/icons/kit';
import { useNotification } from '@/notifications/useNotification';
import { NotPossibleHere } from '@/platform/NotPossibleHere';
import { getAppGalleryCheckedItems } from '@/screens/content/gallery/gallerySelectors';
import { appGallerySlice } from '@/screens/content/gallery/state/appGallerySlice';
import { fileOf } from '../model/galleryMedia';
import { saveToCameraRoll } from './saveToCameraRoll';
import { shareMedia } from './shareMedia';

/** Buttons that share, save or delete the selected media. */
export function ActionButtons({ onDelete }: { onDelete?: () => void }) {
  const dispatch = useAppDispatch();
  const notification = useNotification();
  const { bottom } = useSafeAreaInsets();
  const cewMacAddress = useAppSelector(getIntegratedCameraMacAddress);
  const outsideDemo = useOutsideDemo();
  const checkedItemsPath = useAppSelector(getAppGalleryCheckedItems).map(fileOf);
  // Holds the label of the running action: that button shows its progress while the others are
  // disabled.
  const [underWay, setUnderWay] = useState<string>();
  const [isAsking, setIsAsking] = useState(false);
  // This return has to stay below the hooks, because React needs the same hooks in each render,
  // also when the selection becomes empty.
  if (checkedItemsPath.length === 0) return null;

  const share = () =>
    shareMedia(checkedItemsPath).catch((error: unknown) => {
      // A platform that can't share gets its own message; other failures, such as a share sheet
      // that didn't open, get the general one.
      const key = error instanceof NotPossibleHere ? 'BLOCKS.WEBCAM.CANNOT_SHARE' : 'APP_GALLERY.NOT_SHARED';
      notification.toastMessageV2('', { text: translate(key) });
    });

  // The camera's address travels with the action, so the deletion stays tied to this camera even
  // if another appliance is opened meanwhile. onDelete is called right away, without waiting for
  // the outcome.
  function remove() {
    dispatch(appGallerySlice.actions.deletePhotosInAppGallery({ cewMacAddress }));
    onDelete?.();
  }

  function perform(label: string, act: () => Promise<void>) {
    setUnderWay(label);
    // Clearing the label in finally frees the buttons after a failure too.
    void act().finally(() => setUnderWay(undefined));
  }
  // The demo's media come with the app, and are no files.
  const buttons = [
    ['BLOCKS.WEBCAM.SHARE', GlyphMap.share, share],
    ['BLOCKS.WEBCAM.SAVE', Download, () => saveToCameraRoll({ checkedItemsPath, notification })],
    ['APP_GALLERY.DELETE', GlyphMap['trash-can'], undefined],
  ] as const;
  const count = checkedItemsPath.length;

  return (
    <Box flexDirection="row" alignItems="center" justifyContent="center" gap={24} height={80} marginBottom={bottom}>
      {buttons.map(([label, icon, act]) => (
        <Box key={label} padding={4} borderRadius={32} backgroundColor={colors.solidWhite}>
          <Button.Icon
            variant="ghost"
            iconMonochromeName={icon}
            accessibilityLabel={translate(label)}
            isLoading={underWay === label}
            isDisabled={!!underWay && underWay !== label}
            onPress={() => (act ? outsideDemo(() => perform(label, act)) : setIsAsking(true))}
          />
        </Box>
      ))}
      <QuestionDialog
        isVisible={isAsking}
        title={translate('APP_GALLERY.DELETE_QUESTION', { count })}
        description={translate('GLOBALS.GENERAL.ALL_DATA_LOST')}
        button={{ label: translate('APP_GALLERY.DELETE'), variant: 'dangerPrimary', testID: 'confirm-delete' }}
        onAnswer={(isConfirmed) => {
          // The question closes on either answer, before the deletion empties the selection this
          // component depends on.
          setIsAsking(false);
          if (isConfirmed) remove();
        }}
      />
    </Box>
  );
}
