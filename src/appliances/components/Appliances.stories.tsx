/*
 * Opens the appliance selector in a real browser page and checks its rows and where a press on
 * them leads. `furnish` fills the store with one household before each story, so the expectations
 * below depend on the order and names in `home`. Both stories replace
 * `NavigationService.navigate`, which is shared by the whole page, and put it back afterwards.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen, spyOn, userEvent, waitFor } from 'storybook/test';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import type { Appliance } from '../model/Appliance';
import { appliancesSlice } from '../state/appliancesSlice';
import { demoSlice } from '../state/demoSlice';
import { ApplianceDropdownSelector } from './ApplianceDropdownSelector';

const { actions } = appliancesSlice;
/**
 * Turns short pairs into the shape of a reported status: `{ errors: '04' }` becomes
 * `parameters.errors.parNewVal === '04'`. Each value gets the same fixed time, so runs don't
 * differ.
 */
const status = (values: Record<string, string>) => ({
  parameters: Object.fromEntries(
    Object.entries(values).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate: '2026-01-01T10:00:00.000Z' }]),
  ),
});
/**
 * Spread into the appliances that should count as connected. The tumble dryer and the air fryer go
 * without it.
 */
const connected = { connectionStatus: { category: 'CONNECTED' as const }, connectivity: 'wifi' };

/**
 * Seven appliances that give six rows, because the two air conditioners share one. The long
 * nickname tries out wrapping.
 */
const home: Appliance[] = [
  {
    macAddress: 'wm',
    applianceTypeName: 'WM',
    brand: 'tresk',
    nickName: 'Waschmaschine im Hauswirtschaftsraum neben der Kellertreppe',
    lastShadow: status({ remoteCtrValid: '1' }),
    ...connected,
  },
  { macAddress: 'ov', applianceTypeName: 'OV', lastShadow: status({ remoteCtrValid: '0' }), ...connected },
  { macAddress: 'dw', applianceTypeName: 'DW', lastShadow: status({ errors: '04' }), ...connected },
  { macAddress: 'td', applianceTypeName: 'TD', connectivity: 'wifi' },
  { macAddress: 'a1', applianceTypeName: 'AC', nickName: 'Wohnzimmer', ...connected },
  { macAddress: 'a2', applianceTypeName: 'AC', nickName: 'Schlafzimmer', ...connected },
  { macAddress: 'af', applianceTypeName: 'AF', nickName: 'Air fryer', connectivity: 'none' },
];

const furnish = () => {
  const { dispatch } = getStore();
  dispatch(actions.storeAppliances(home));
  dispatch(actions.setActiveApplianceId('wm'));
};

const meta = {
  component: ApplianceDropdownSelector,
  parameters: { slices: [appliancesSlice, demoSlice, widgetsSlice] },
  beforeEach: furnish,
} satisfies Meta<typeof ApplianceDropdownSelector>;
export default meta;

export const Selector: StoryObj<typeof meta> = {
  play: async ({ canvas }) => {
    const navigate = fn();
    // Kept for the last step, which hands the real function back to the stories that run later in
    // the same page.
    const { navigate: original } = NavigationService;
    NavigationService.navigate = navigate;
    await userEvent.click(canvas.getByRole('button'));
    const rows = await screen.findAllByRole('radio');
    // The order matters here: the shared row for the air conditioners comes last, even after the
    // air fryer that follows them in `home`. The first row is matched by its end, nickname plus
    // brand, and the brand `tresk` is shown with a capital.
    await expect(rows.map((row) => row.textContent)).toEqual([
      expect.stringContaining('Kellertreppe Tresk'),
      'Oven',
      'Dishwasher',
      'Tumble dryer',
      'Air fryer',
      'Air conditioners',
    ]);
    await userEvent.click(screen.getByRole('radio', { name: 'Air conditioners' }));
    await waitFor(() => expect(navigate).toHaveBeenCalledWith('AirConditionerHub'));
    // Only looked at: back is the appliance from which it was opened.
    await expect(appliancesSlice.selectors.getActiveApplianceId(getStore().getState())).toBe('wm');
    NavigationService.navigate = original;
  },
};

export const SelectorInDemo: StoryObj<typeof meta> = {
  // Runs after `furnish`, so the household is already stored when demo mode is switched on. The
  // returned function restores navigation once the story is over.
  beforeEach() {
    getStore().dispatch(demoSlice.actions.setDemo(true));
    const navigate = spyOn(NavigationService, 'navigate').mockImplementation(() => {});
    return () => navigate.mockRestore();
  },
  play: async ({ canvas }) => {
    await userEvent.click(canvas.getByRole('button'));
    // Matched by a part of the name, since the row's text has more in it than the nickname's last
    // word.
    await userEvent.click(await screen.findByRole('radio', { name: /Kellertreppe/ }));
    await expect(NavigationService.navigate).toHaveBeenCalledWith('ApplianceDashboardWithTab', { macAddress: 'wm' });
  },
};
