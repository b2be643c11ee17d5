/*
 * Takes a photo and leaves its upload to the wine cellar slice. `upload` first notes which form
 * the photo belongs to, then starts the upload and goes back without waiting for it. Both
 * dispatches go through `outsideDemo`, whereas going back happens in any case.
 */
import { useNavigation } from '@react-navigation/native';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useOutsideDemo } from '@/appliances/hooks/useOutsideDemo';
import { PhotoScreen } from '../../laundry-features/PhotoScreen';
import { wineCellarSlice } from '../state/wineCellarSlice';

const { actions } = wineCellarSlice;

/** Takes a photo of a bottle for the form below this page. */
export function BottlePhotoUploadScreen() {
  const dispatch = useAppDispatch();
  const outsideDemo = useOutsideDemo();
  const navigation = useNavigation();
  function upload(imagePath: string) {
    outsideDemo(() => {
      // Has to be read before `goBack` changes the routes. With the routes list, form and photo,
      // `at(-2)` is the form. If there's no page below, the key is undefined.
      dispatch(actions.setPhotoForm(navigation.getState()?.routes.at(-2)?.key));
      dispatch(actions.uploadPhoto(imagePath));
    });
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
