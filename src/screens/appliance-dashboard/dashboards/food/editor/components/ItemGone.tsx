import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { NavigationService } from '@/app/core/NavigationService';

/** Replaces an editor whose item has been deleted, and closes the page. */
export function ItemGone() {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) NavigationService.goBack();
  }, [isFocused]);
  return null;
}
