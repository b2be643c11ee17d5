import { useAssetAddress } from '@/_shared/kuv-ui/components/animation/useAssetAddress';
import { ProviderType } from '@/services/configuration/model/configEnums';

/** The providers that the maker recommends. `name` is a key. */
export function useProviderList() {
  const logo = useAssetAddress('PARTNER.OSTROM');
  const name = 'WASHING_CMD&CTRL.SMART_TARIFF.ENERGY_PROVIDER_OSTROM';
  return { providersList: [{ name, logo, value: ProviderType.OSTROM, selected: false }] as const };
}
