/*
 * Stories for the parts of the probe selection: one places the lists, the battery button and the
 * toast together and checks a choice, the other shows the modal for a probe without charge.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen, userEvent } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { PluggedProbeModal } from '../oven/PluggedProbeModal';
import { DynamicBatteryIcon } from './DynamicBatteryIcon';
import { DynamicCardWrapper } from './DynamicCardWrapper';
import { NumberedList } from './NumberedList';
import { RadioWithInformationList } from './RadioWithInformationList';
import { ToastMessage } from './ToastMessage';

/**
 * Created outside the stories so that `play` can inspect the same mock that `render` handed to the
 * list.
 */
const [choose, confirm] = [fn(), fn()];
const probes = [
  { id: '7', label: 'Probe 1', value: '92%', dynamicBattery: true, batteryLevel: 92 },
  { id: '8', label: 'Probe 2', value: '0%', dynamicBattery: true, batteryLevel: 0 },
];

const meta = { title: 'Probe selection' } satisfies Meta;
export default meta;

export const Lists: StoryObj = {
  render: () => (
    <Box minHeight={520}>
      <NumberedList title="Before you start" numberedListData={['Charge the probe.', 'Push it into the food.']} />
      <DynamicCardWrapper label="Probes" bottomDescription="the oven stops when the core is hot enough.">
        <RadioWithInformationList items={probes} selectedId="7" onSelect={choose} />
      </DynamicCardWrapper>
      <DynamicBatteryIcon variant="button" batteryLevel={45} onPress={() => {}} />
      <ToastMessage message="Probe 2 has to be charged." onClose={() => {}} />
    </Box>
  ),
  // Finds the row by its accessible name and expects the id, not the label, to be reported. The
  // selection stays on '7', since the story passes a fixed selectedId.
  async play() {
    await userEvent.click(screen.getByRole('radio', { name: /Probe 2/ }));
    await expect(choose).toHaveBeenCalledWith('8');
  },
};

export const OutOfBattery: StoryObj = {
  render: () => <PluggedProbeModal outOfBattery confirmAction={confirm} cancelAction={() => {}} />,
};
