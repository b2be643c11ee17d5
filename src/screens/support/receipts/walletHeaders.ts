import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { RouteHeader } from '@/app/frame/headers/model/RouteHeader';

const { navigate } = NavigationService;

export const virtualWallet: RouteHeader = () => ({
  kind: 'AssistanceHeader',
  title: 'CVC.HEADERS.VIRTUAL_WALLET',
  onPressLeft: () => navigate(Screen.ApplianceDashboardWithTab, { screen: Screen.ApplianceDashboard }),
  onPressInfo: () => navigate('VirtualWalletInfoView'),
});

export const walletInfo: RouteHeader = () => ({
  kind: 'DefaultHeader',
  title: 'CVC.HEADERS.VIRTUAL_WALLET',
  back: true,
});
