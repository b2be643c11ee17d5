import { useRoute } from '@react-navigation/native';
import type { RouteParams } from './NavigationService';

/** The screen's own route: its name and the parameters that it was opened with. */
export function useKuvRoute<Params extends RouteParams = RouteParams>() {
  const { name, params = {} } = useRoute();
  return { name, params: params as Partial<Params> };
}
