import { useIsFocused } from '@react-navigation/native';
import { NavigationService } from '@/app/core/NavigationService';
import { useWhen } from '@/app/core/useWhen';

/** Replaces an editor whose item has been deleted, and closes the page. */
export function ItemGone() {
  useWhen(useIsFocused(), NavigationService.goBack);
  return null;
}
