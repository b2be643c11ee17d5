import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { isInTankPass } from '@/appliances/model/tankPass';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { useNotification } from '@/notifications/useNotification';
import type { Arrival } from '../model/routes';

/** The popup for an appliance that has just been added, by the route parameter with which the home is opened. */
const proposals = [
  {
    flag: 'renameModalAC',
    route: 'ApplianceName',
    title: 'HUBS.ARRIVAL.AC_TITLE',
    text: 'HUBS.ARRIVAL.AC',
    button: 'HUBS.ARRIVAL.NAME_IT',
  },
  {
    flag: 'firstTapOnWineCard',
    route: 'ApplianceDashboardWithTab',
    title: 'HUBS.ARRIVAL.WINE_TITLE',
    text: 'HUBS.ARRIVAL.WINE',
    button: 'HUBS.ARRIVAL.OPEN',
  },
  {
    flag: 'isVeskoDosivantBool',
    route: 'ApplianceDashboardWithTab',
    title: 'HUBS.ARRIVAL.TANK_TITLE',
    text: 'HUBS.ARRIVAL.TANK',
    button: 'HUBS.ARRIVAL.OPEN',
  },
] as const;

/** Only its status tells that a washing machine belongs to the tank pass. It may come later than the home opens. */
export function proposalFor(state: AppState, params: Arrival = {}) {
  if (params.isKnown) return undefined;
  const isForTanks = isInTankPass(appliancesSlice.selectors.getAppliance(state, params.macAddress ?? ''));
  return proposals.find(({ flag }) => params[flag] === true || (flag === 'isVeskoDosivantBool' && isForTanks));
}

export function useWelcomeAppliance() {
  const params = useKuvRoute<'MyAppliances'>().params;
  const { immersivePopupV2 } = useNotification();
  const proposal = useAppSelector((state) => proposalFor(state, params));

  // For a wine cellar the route has no MAC address: it's the last one in the list, which may still be loading.
  const macAddress = useAppSelector((state) => {
    if (!proposal) return undefined;
    const appliances = Object.values(appliancesSlice.selectors.getAppliances(state));
    return appliances.findLast((appliance) =>
      params?.macAddress ? appliance.macAddress === params.macAddress : appliance.applianceTypeName === 'WC',
    )?.macAddress;
  });

  const propose = useEffectEvent(({ flag, route, title, text, button }: (typeof proposals)[number], added: string) => {
    NavigationService.setParams({ [flag]: undefined, macAddress: undefined });
    immersivePopupV2('', {
      illustrationName: 'SUCCESS',
      contents: [{ title: translate(title), description: translate(text) }],
      primaryButton: {
        label: translate(button),
        onPress: () => NavigationService.navigate(route, { macAddress: added }),
      },
      secondaryButton: { label: translate('HUBS.ARRIVAL.LATER'), onPress: () => {} },
    });
  });

  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && proposal && macAddress) propose(proposal, macAddress);
  }, [isFocused, proposal, macAddress]);
}
