/*
 * Connects the camera view to the store. A photo from the view becomes a fetchRecognizedIngredient
 * request; its outcome comes back through the ingredients and the error and success flags of
 * snapAndCookSlice, which are handed down as props. The view can clear the flags itself, and the
 * page also clears them on mount and before each photo.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { PageBar } from '@/_shared/design-system/components/page/PageBar';
import { QemSnapPicture } from '@/_shared/kuv-ui/components/camera/QemSnapPictureScreen';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { hobsSlice } from '../state/hobsSlice';
import { snapAndCookSlice } from '../state/snapAndCookSlice';
import { ingredientName } from './model/ingredientName';

const { actions, selectors } = snapAndCookSlice;

/** The camera page that recognises ingredients, with a link to their list. */
export function SnapPictureScreen() {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const ingredients = useAppSelector(selectors.getIngredients);
  const showError = useAppSelector(selectors.getError);
  const showSuccess = useAppSelector(selectors.getSuccess);
  // Shared by the view, which receives it as a prop, and by the request below.
  const clearError = () => dispatch(actions.showError(false));
  const clearSuccess = () => dispatch(actions.showSuccess(false));
  // Picks the label of the bottom button: with 0 ingredients it suggests typing instead, otherwise
  // it leads to the list. Both open the same screen.
  const count = ingredients.length;

  // Clears a late response to a photo from an earlier visit.
  useEffect(() => {
    dispatch(actions.showError(false));
    dispatch(actions.showSuccess(false));
  }, [dispatch]);

  // The page stays mounted while the ingredients list lies on top of it, so focus, not mounting,
  // decides whether the camera view is active.
  return (
    <Box flex={1} paddingBottom={bottom} backgroundColorKey="kuv_sem_color_surface_low">
      <PageBar title={translate('OVEN_MENU.SNAP_AND_COOK')} leftAction={NavigationService.goBack} />
      <QemSnapPicture
        isActive={useIsFocused()}
        ingredients={ingredients.map((each) => ({ id: each.id, label: ingredientName(each) }))}
        showError={showError}
        showSuccess={showSuccess}
        clearError={clearError}
        clearSuccess={clearSuccess}
        fetchIngredient={({ uri, image }) => {
          // The view detects a result by a flag changing to true, so both are reset before each request.
          clearError();
          clearSuccess();
          // The uri is passed along with the image content, so that the recognised food can be
          // shown with its photo.
          dispatch(hobsSlice.actions.fetchRecognizedIngredient({ uri, base64: image }));
        }}
      />
      <Box width="100%" maxWidth={640} alignSelf="center" padding={16} paddingTop={4}>
        <Button.Action
          isFullWidth
          variant="secondary"
          label={translate(count > 0 ? 'SNAP_AND_COOK.TO_LIST' : 'SNAP_AND_COOK.TYPE_INSTEAD', { count })}
          onPress={() => NavigationService.navigate('SnapAndCookIngredients')}
          testID="to-ingredients"
        />
      </Box>
    </Box>
  );
}
