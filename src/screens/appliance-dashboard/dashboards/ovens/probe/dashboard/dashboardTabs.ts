/*
 * Holds the text keys for the probe's dashboard tabs, its empty state and its current cooking,
 * looked up by the appliance type 'SP'.
 */
import { NavigationService } from '@/app/core/NavigationService';

export const tabsDataMap = {
  SP: [
    { id: 'last', title: 'WASHING_CMD&CTRL.DASHBOARD_TAB.LAST_TITLE' },
    { id: 'favorites', title: 'WASHING_CMD&CTRL.DASHBOARD_TAB.FAVORITES_TITLE' },
  ],
} as const;

export const emptyStateDataMap = {
  SP: {
    title: 'ACCESSORY.DASHBOARD.EMPTY_STATE_TITLE',
    buttonName: 'ACCESSORY.DASHBOARD.EMPTY_STATE_BUTTON',
    // Wrapped in a function, so the navigation happens on the press and not when the module loads.
    buttonAction: () => NavigationService.navigate('SelectGoalTemperature'),
  },
};

export const currentCommandText = { SP: 'ACCESSORY.DASHBOARD.CURRENT_COOKING' };
