import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { demoSlice } from '@/appliances/state/demoSlice';
import { PhotoScreen } from '../../laundry-features/PhotoScreen';
import { wineCellarSlice } from '../state/wineCellarSlice';

const { actions } = wineCellarSlice;

/** Takes a photo of a bottle for the form below this page. */
export function BottlePhotoUploadScreen() {
  const dispatch = useAppDispatch();
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  function upload(imagePath: string) {
    dispatch(isDemoMode ? demoSlice.actions.setShowToast(true) : actions.uploadPhoto(imagePath));
    NavigationService.goBack();
  }
  return (
    <PhotoScreen
      title={translate('WC.EDIT_BOTTLE.ADD_PHOTO')}
      guide={{ overlayType: 'GARMENT_SCAN', centeredMessage: translate('WC.EDIT_BOTTLE.HOLD_BOTTLE') }}
      origin={{ isWc: true }}
      onPhoto={upload}
    />
  );
}
