/*
 * Builds a help button for a drawer; the caller decides what it opens.
 */
import { translate } from '@/app/core/translate';
import type { DrawerAction } from './PurifierDrawer';

export const helpAction = (onPress: () => void): DrawerAction => ({
  iconMonochromeName: 'icon.cross.help',
  accessibilityLabel: translate('DS.GENERAL.MORE_INFO'),
  onPress,
});
