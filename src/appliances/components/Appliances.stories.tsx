import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, screen, spyOn, userEvent, waitFor } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { Typography } from '@/_shared/design-system/components/Typography';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import type { Appliance } from '../model/Appliance';
import { appliancesSlice } from '../state/appliancesSlice';
import { demoSlice } from '../state/demoSlice';
import { ApplianceDisconnectedCard } from './ApplianceDisconnectedCard';
import { ApplianceDropdownSelector } from './ApplianceDropdownSelector';
import { ApplianceMainCardContainer } from './ApplianceMainCardContainer';
import { ErrorModal } from './ErrorModal';
import { ModalSelectDot } from './ModalSelectDot';

const { actions } = appliancesSlice;
const status = (values: Record<string, string>) => ({
  parameters: Object.fromEntries(
    Object.entries(values).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate: '2026-01-01T10:00:00.000Z' }]),
  ),
});
const connected = { connectionStatus: { category: 'CONNECTED' as const }, connectivity: 'wifi' };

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
    const { navigate: original } = NavigationService;
    NavigationService.navigate = navigate;
    await userEvent.click(canvas.getByRole('button'));
    const rows = await screen.findAllByRole('radio');
    await expect(rows.map((row) => row.textContent)).toEqual([
      expect.stringContaining('Kellertreppe Tresk'),
      'Oven',
      'Dishwasher',
      'Dryer',
      'Air fryer',
      'Air conditioners',
    ]);
    await userEvent.click(screen.getByRole('radio', { name: 'Air conditioners' }));
    await waitFor(() => expect(navigate).toHaveBeenCalledWith('AirConditionerHub'));
    NavigationService.navigate = original;
  },
};

const onDisenrollButtonPress = fn();

export const Cards: StoryObj = {
  render: () => (
    <Box gap={8}>
      {home.map((item, index) => (
        <ApplianceMainCardContainer
          key={item.macAddress}
          item={item}
          index={index}
          online={item.connectionStatus?.category === 'CONNECTED'}
          onItemPress={fn()}
          acSchedule={item.macAddress === 'a1' ? { title: 'Cool', subtitle: 'Tomorrow, 07:00' } : null}
          onDisenrollButtonPress={onDisenrollButtonPress}
        >
          <Typography variant="body_sm_regular">Ready</Typography>
        </ApplianceMainCardContainer>
      ))}
      <ApplianceDisconnectedCard
        title="APPLIANCE_DASHBOARD.OFFLINE_TITLE"
        description="APPLIANCE_DASHBOARD.OFFLINE_DESCRIPTION"
      />
      <Box flexDirection="row" gap={8}>
        <ModalSelectDot item={{ online: true }} />
        <ModalSelectDot item={{ online: true, RCOn: false }} />
        <ModalSelectDot item={{ online: true, isInError: true }} />
        <ModalSelectDot />
      </Box>
    </Box>
  ),
  play: async ({ canvas }) => {
    await userEvent.click(canvas.getByRole('button', { name: 'Remove Air fryer' }));
    await expect(onDisenrollButtonPress).toHaveBeenCalledWith(
      expect.objectContaining({ applianceMacAddress: 'af', connectivity: false, applianceConnectivity: 'none' }),
    );
  },
};

function Fault() {
  const [isVisible, setIsVisible] = useState(false);
  return (
    <>
      <ActionButton label="Open" onPress={() => setIsVisible(true)} />
      <ErrorModal showErrorModal={isVisible} setShowErrorModal={setIsVisible} errors={['E5']} />
    </>
  );
}

export const DetectedError: StoryObj = {
  render: () => <Fault />,
  play: async ({ canvas }) => {
    await userEvent.click(canvas.getByRole('button', { name: 'Open' }));
    await userEvent.click(await screen.findByRole('button', { name: 'Cancel' }));
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  },
};

export const SelectorInDemo: StoryObj<typeof meta> = {
  beforeEach() {
    getStore().dispatch(demoSlice.actions.setDemo(true));
    const navigate = spyOn(NavigationService, 'navigate').mockImplementation(() => {});
    return () => navigate.mockRestore();
  },
  play: async ({ canvas }) => {
    await userEvent.click(canvas.getByRole('button'));
    await userEvent.click(await screen.findByRole('radio', { name: /Kellertreppe/ }));
    await expect(NavigationService.navigate).toHaveBeenCalledWith('ApplianceDashboardWithTab', { macAddress: 'wm' });
  },
};
