import { useRoute } from '@react-navigation/native';
import type { ParamsOf, RouteName } from './Routes';

const noParams = {};

/** The screen's own route: its name and the parameters that it was opened with. `useKuvRoute<'GroupPage'>()` */
export function useKuvRoute<Name extends RouteName = RouteName>() {
  const { name, params = noParams } = useRoute();
  return { name: name as Name, params: params as ParamsOf<Name> };
}
