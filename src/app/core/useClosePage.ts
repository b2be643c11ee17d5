import { useRoute } from '@react-navigation/native';
import { NavigationService } from './NavigationService';

/**
 * Closes the page that calls it, for use after a wait: `goBack` would close the page that has been opened above it
 * meanwhile. `count` also closes pages below it.
 */
export function useClosePage() {
  const { key } = useRoute();
  return (count?: number) => NavigationService.close(key, count);
}
