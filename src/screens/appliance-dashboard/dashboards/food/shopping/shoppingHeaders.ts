/*
 * Builds the headers of the food item editor and of a shopping list's page from their route
 * parameters.
 */
import type { RouteHeader } from '@/app/frame/headers/model/RouteHeader';
import { WIDGET } from '../model/inventoryKey';
import { editorTitle } from './model/editorTitle';
import { openShoppingLists } from './openStorage';

export const foodItemEditor: RouteHeader = ({ slItem, subtitle }) => ({
  kind: 'DefaultHeader',
  title: editorTitle({ slItem }),
  subtitle: slItem === undefined ? '' : subtitle,
});

export const shoppingListDetail: RouteHeader = ({ editItem, search, widgetId }) => ({
  kind: 'DefaultHeader',
  title: editItem?.name ?? '',
  isTitleTyped: true,
  isHidden: Boolean(search),
  // Without a widget id, `&&` passes on the missing value, which leads back to the appliance
  // dashboard.
  leftAction: () => openShoppingLists(widgetId && WIDGET),
});
