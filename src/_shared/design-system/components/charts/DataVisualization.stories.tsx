/*
 * Shows the panel, the two counters and the info boxes with sample data. The panel story takes its
 * properties from the shared args, whereas the others render their own elements and don't read
 * them. Two play functions check accessible names and the number of list items.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn } from 'storybook/test';
import { DataVizPanelChartType } from '../../model/DataVizPanelChartType';
import { Box } from '../Box';
import { DataVisualization } from './DataVisualization';
import { InfoBox } from './InfoBox';

/**
 * The bars are (index * 3) % 5, that is 0, 3, 1, 4, 2, 0 and 3. One legend entry has a short label
 * and a badge colour, the other a long label and no colour, so both cases are on show.
 */
const meta = {
  component: DataVisualization.DataVizPanel,
  args: {
    titleArea: [{ plain: 'Energy' }, { plain: 'this week' }],
    titleXAxis: 'Day',
    filters: [
      { label: 'Cotton', isSelected: true, onPress: fn() },
      { label: 'Quick wash', onPress: fn() },
    ],
    chart: {
      chartType: DataVizPanelChartType.BAR,
      chartData: [
        ['M', 'T', 'W', 'T', 'F', 'S', 'S'].map((label, index) => ({ label, y: (index * 3) % 5, color: '#0A648B' })),
      ],
    },
    legend: {
      data: [
        { label: 'Cotton', value: '12 kWh', badgeColor: '#0A648B' },
        { label: 'Durchschnitt aller Haushaltsgeräte derselben Energieeffizienzklasse', value: '9 kWh' },
      ],
      summary: { label: 'Total', value: '21 kWh' },
    },
    infoBox: { label: 'Run it at noon, when the sun shines on your roof.', isSelected: false, type: 'suggestion' },
  },
} satisfies Meta<typeof DataVisualization.DataVizPanel>;
export default meta;

type Story = StoryObj<typeof meta>;

export const Panel: Story = {
  play: async ({ canvas }) => {
    // Chart loads its drawing code on demand, so its image has to be awaited. The name starts with
    // the first label and its value, 0.
    await expect(await canvas.findByRole('img', { name: /^M: 0/ })).toBeVisible();
    // These are two legend entries and the summary; neither the filters nor the info box may count
    // as list items.
    await expect(canvas.getAllByRole('listitem')).toHaveLength(3);
  },
};

/**
 * Covers a data counter with an illustration and one with a description, and a maintenance counter
 * in three states: complete and pressable, urgent without description or icon, and loading, where
 * only the accessible label is given.
 */
export const Counters: Story = {
  render: () => (
    <Box gap={16}>
      <Box flexDirection="row" gap={16}>
        <Box flex={1}>
          <DataVisualization.DataCounter data="21°" title="Outside" illustration="SUNNY" />
        </Box>
        <Box flex={1}>
          <DataVisualization.DataCounter
            data="1230 kWh"
            title="Jahresenergieverbrauch"
            description="Since you added your heat pump to the account, without its standby"
          />
        </Box>
      </Box>
      <DataVisualization.MaintenanceCounter
        title="Clean the filter"
        data="12 cycles left"
        description="Last cleaned on 3 May"
        iconMonochromeName="icon.wash.dry"
        onPress={fn()}
      />
      <DataVisualization.MaintenanceCounter title="Descale" data="Now" variant="warning" />
      <DataVisualization.MaintenanceCounter isLoading accessibilityLabel="Maintenance" />
    </Box>
  ),
  play: async ({ canvas }) => {
    // The label is made of figure and title. Without a description it ends with a space, which the
    // query trims before it compares.
    await expect(canvas.getByLabelText('21° Outside.')).toBeVisible();
  },
};

/**
 * Has no checks, so it's only for looking at: standalone boxes with an icon, a button and an
 * outline, then embedded ones in five types and one that is selected and can be pressed.
 */
export const InfoBoxes: Story = {
  render: () => (
    <Box gap={16}>
      <InfoBox.Standalone
        variant="standard"
        type="default"
        iconMonochromeName="icon.cross.info"
        description="Switch the probe on and hold it close to your phone."
      />
      <InfoBox.Standalone
        type="warning"
        title="Ihre Wärmepumpe braucht Frostschutzeinstellungen"
        description="It will get colder than -5 °C tonight."
        button={{ label: 'Set it up', onPress: fn() }}
      />
      <Box padding={12} gap={12} borderRadius={8} backgroundColorKey="kuv_sem_color_surface_containerLow">
        <InfoBox.Standalone variant="outlined" type="success" description="On a white ground it has an outline." />
        {(['default', 'suggestion', 'success', 'warning', 'error'] as const).map((type) => (
          <InfoBox.Embedded key={type} type={type} label={`A message of the type ${type}`} />
        ))}
        <InfoBox.Embedded type="suggestion" label="Chosen" isSelected onPress={fn()} />
      </Box>
    </Box>
  ),
};
