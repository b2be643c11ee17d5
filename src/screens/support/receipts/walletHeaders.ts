/*
 * Describes the two headers of the wallet under one title: the first leads to the dashboard and to
 * an information page, the second just goes back.
 */
import { NavigationService } from '@/app/core/NavigationService';
import type { RouteHeader } from '@/app/frame/headers/model/RouteHeader';
import { showDashboard } from '@/app/frame/navigation/showDashboard';

const { navigate } = NavigationService;

export const virtualWallet: RouteHeader = () => ({
  kind: 'AssistanceHeader',
  title: 'CVC.HEADERS.VIRTUAL_WALLET',
  onPressLeft: showDashboard,
  onPressInfo: () => navigate('VirtualWalletInfoView'),
});

export const walletInfo: RouteHeader = () => ({
  kind: 'DefaultHeader',
  title: 'CVC.HEADERS.VIRTUAL_WALLET',
  back: true,
});
