/*
 * Opens an appliance's dashboard screen; the hook hands out one module-level function, so its
 * identity is stable between renders.
 */
import { NavigationService } from '@/app/core/NavigationService';
import type { RouteParams } from '@/app/core/Routes';
import { Screen } from '@/app/core/Screen';

/**
 * The params are spread last, so a macAddress among them would win.
 */
const navigateToApplianceDashboard = (macAddress: string, params: RouteParams = {}) =>
  NavigationService.navigate(Screen.ApplianceDashboardWithTab, { macAddress, ...params });

/** Opens the dashboard of an appliance. */
export const useNavigateToApplianceDashboard = () => ({ navigateToApplianceDashboard });
