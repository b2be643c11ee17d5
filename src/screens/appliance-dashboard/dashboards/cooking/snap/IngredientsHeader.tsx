/*
 * Shows the title bar of the ingredients list, with a button that leaves for the dashboard and one
 * that copies the names. The copied text is built from the same store list and the same naming
 * function as the rows, so it reads as they do.
 */
import { View } from 'react-native';
import { Button } from '@/_shared/design-system/components/button/Button';
import { ViewHeader } from '@/_shared/kuv-ui/components/headers/ViewHeader';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { showDashboard } from '@/app/frame/navigation/showDashboard';
import { GlyphMap } from '@/generated/icons/glyphs';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { clipboard } from '@/platform/clipboard/clipboard';
import { snapAndCookSlice } from '../state/snapAndCookSlice';
import { ingredientName } from './model/ingredientName';

export function IngredientsHeader() {
  const { toastMessage } = useNotification();
  // Two foods give a text such as "Tomatoes, dragon fruit"; an empty list gives ''. The mapping
  // comes after the selection, because a selector that returns a new array would count as changed
  // at every store update.
  const names = useAppSelector(snapAndCookSlice.selectors.getIngredients).map(ingredientName).join(', ');

  async function copy() {
    // An empty list never reaches the clipboard, and the toast is shown only once the copy has
    // reported success.
    if (!names || !(await clipboard.copy(names))) return;
    toastMessage(NotificationIds.SNAP_AND_COOK_ID.COPY_INGREDIENTS, {
      icon: 'checkmark',
      message: translate('SNAP_AND_COOK.COPY_INGREDIENTS'),
      buttonCloseText: translate('GLOBALS.GENERAL.GOT_IT_2'),
    });
  }

  return (
    <ViewHeader
      title={translate('SNAP_AND_COOK.INGREDIENTS_LIST')}
      LeftSlot={
        <View style={{ borderRadius: 32, boxShadow: '0 2px 6px rgba(0, 0, 0, 0.2)' }}>
          <Button.Icon
            variant="dangerPrimary"
            iconMonochromeName={GlyphMap['x-close']}
            accessibilityLabel={translate('GLOBALS.GENERAL.BACK')}
            onPress={showDashboard}
            testID="Back"
          />
        </View>
      }
      RightSlot={
        <Button.Icon
          variant="ghost"
          iconMonochromeName={GlyphMap.copy}
          accessibilityLabel={translate('SNAP_AND_COOK.COPY')}
          onPress={() => void copy()}
        />
      }
    />
  );
}
