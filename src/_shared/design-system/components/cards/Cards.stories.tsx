/*
 * Shows the cards in four stories: those to read, those about appliances, those for programs and
 * modes, and the loading placeholders. Each story but ProgramsAndModes also has a play function,
 * which tests presses, roles or the number of placeholders. Most of these tests find cards by role
 * and name, so changing a title or adding a card can break them.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import type { ReactNode } from 'react';
import { expect, fn, userEvent } from 'storybook/test';
import { translate } from '@/app/core/translate';
import { Badges } from '../badges/Badges';
import { Box } from '../Box';
import { Icon } from '../icon/Icon';
import { Grid } from '../layout/Grid';
import { Typography } from '../Typography';
import { Cards } from './Cards';

/**
 * One mock for the whole module, because most render functions here take no args. Its calls add up
 * across cards and stories.
 */
const onPress = fn();

/**
 * The args fit Cards.Editorial, and only ToRead passes them on. The other stories write out their
 * props, so changing an arg in Storybook has no effect on them.
 */
const meta = {
  component: Cards.Editorial,
  args: {
    title: 'Lemon chicken with rosemary potatoes',
    description: 'Tender in 50 minutes, with nothing to stir.',
    tag: 'Main course',
    variant: 'new',
    showFav: true,
    isLoading: false,
    onPress,
  },
} satisfies Meta<typeof Cards.Editorial>;
export default meta;

type Story = StoryObj<typeof meta>;

/** A picture without a server. */
const image = {
  uri: `data:image/svg+xml,${encodeURIComponent(
    '<svg xmlns="http://www.w3.org/2000/svg" width="400" height="200"><rect width="400" height="200" fill="#F3D498"/><circle cx="200" cy="130" r="90" fill="#FFF"/><circle cx="200" cy="130" r="56" fill="#D9601A"/></svg>',
  )}`,
};

/**
 * The name becomes a level 2 heading, which sets the samples apart for the eye and for screen
 * readers.
 */
const Group = ({ name, children }: { name: string; children: ReactNode }) => (
  <Box gap={8}>
    <Typography variant="heading_md" headingLevel={2}>
      {name}
    </Typography>
    {children}
  </Box>
);

export const ToRead: Story = {
  // Props after `{...args}` win, so the third card keeps the shared description but has its own
  // title, picture and variant. The second takes no args at all and shows the small size without a
  // description.
  render: (args) => (
    <Box gap={24}>
      <Group name="Editorial">
        <Cards.Editorial {...args} image={image} />
        <Cards.Editorial title="Descale your kettle" description={null} size="small" onPress={onPress} />
        <Cards.Editorial
          {...args}
          title="A picture that is missing"
          image={{ uri: '/missing.png' }}
          variant="default"
        />
      </Group>
      <Group name="Promo">
        <Box flexDirection="row" gap={8}>
          <Cards.PromoCard cardWidth={200} title="Filters for less" description="Until Sunday" uri={image.uri} />
        </Box>
      </Group>
      <Group name="Highlight">
        <Cards.Highlight
          illustrationName="APPLIANCE_UPDATE"
          title="How to update an appliance"
          description="Updates bring new programs and keep your appliance safe. They take about ten minutes."
          onPress={onPress}
        />
      </Group>
      <Group name="Feature">
        <Cards.Feature
          variant="service"
          title="Anna Rossi"
          description="anna.rossi@example.com"
          button={{ label: 'Accept', onPress }}
          buttonSecondary={{ label: 'Deny', onPress }}
        />
      </Group>
    </Box>
  ),
  play: async ({ canvas }) => {
    // Starts the count at zero, whatever presses the shared mock has recorded before.
    onPress.mockClear();
    // The pattern wants the title before the description within one name. The card with the
    // missing picture also says '50 minutes' but lacks 'Lemon', so a single button matches.
    await userEvent.click(canvas.getByRole('button', { name: /Lemon.*50 minutes/ }));
    // Key presses go to the focused element, so without this line Enter would not reach 'Deny'.
    canvas.getByRole('button', { name: 'Deny' }).focus();
    await userEvent.keyboard('{Enter}');
    // One click and one Enter make 2. A press that was reported twice would make 3.
    await expect(onPress).toHaveBeenCalledTimes(2);
  },
};

/**
 * `as const` keeps each icon and state a literal type. The values range from 'Low' to 'Stark
 * verschmutzt', so short and long texts stand side by side.
 */
const blocks = [
  { icon: 'icon.cross.temperature', state: 'default', label: 'Temperature', value: '40 °C' },
  { icon: 'icon.cross.time', state: 'active', label: 'Duration', value: '1 h 30 min' },
  { icon: 'icon.wash.dirty-level-high', state: 'warning', label: 'Schmutzgrad', value: 'Stark verschmutzt' },
  { icon: 'icon.wash.energy-efficiency', state: 'success', label: 'Energy', value: 'Low' },
] as const;

export const OfAppliances: Story = {
  // The offline oven shows the base ground despite its family, and the card with the empty state
  // has no `onPress`, so it isn't a button. Of the widgets, index 1 is disabled:
  // 'Fleckenratgeber', the one that the play function looks up.
  render: () => (
    <Box gap={24}>
      <Group name="Appliance status">
        <Cards.ApplianceStatus
          family="washer"
          title="Washing machine"
          value="1:25"
          status="Rinsing"
          picture={<Icon.Monochrome name="icon.wash.applinace-wm" size="power" />}
          onPress={onPress}
        />
        <Cards.ApplianceStatus
          family="oven"
          title="Oven"
          status="Offline"
          isOffline
          picture={<Icon.Monochrome name="icon.cook.oven" size="power" />}
          onPress={onPress}
        />
        <Cards.ApplianceStatus emptyState={{ illustrationName: 'NO_APPLIANCES', title: 'No appliance yet' }} />
      </Group>
      <Group name="Appliance name">
        <Cards.ApplianceName
          name="Washing machine"
          description="Laundry room"
          iconMonochromeName="icon.wash.applinace-wm"
        />
      </Group>
      <Group name="Dashboard program">
        <Cards.DashboardProgram title="Cotton" tag="Everyday" blocks={blocks} onPress={onPress} />
      </Group>
      <Group name="Progress">
        <Cards.Progress
          state="active"
          title="Updating the software"
          progressText="45%"
          progressBar={{ state: 'inProgressDeterminate', progress: 45 }}
        />
        <Cards.Progress state="done" title="The software is up to date" progressBar={{ state: 'default' }} />
      </Group>
      <Group name="Maintenance">
        <Cards.MaintenanceCard
          title="Clean the filter"
          description="After every 30 cycles"
          badge={{ label: 'Due soon', variant: 'warning' }}
          onPress={onPress}
        />
      </Group>
      <Group name="Widgets">
        <Grid.Row>
          {(['Unit converter', 'Fleckenratgeber'] as const).map((title, index) => (
            <Grid.Col key={title} span={4}>
              <Cards.WidgetCard
                width="100%"
                title={title}
                iconMonochromeName="icon.cross.weight"
                onPress={onPress}
                isDisabled={index === 1}
              />
            </Grid.Col>
          ))}
        </Grid.Row>
      </Group>
    </Box>
  ),
  // Both progress cards are given a `progressBar`, but only one is active. The count covers the
  // whole story, so another sample with this role would change it.
  play: async ({ canvas }) => {
    // The bar belongs to active cards only.
    await expect(canvas.getAllByRole('progressbar')).toHaveLength(1);
    // A disabled card still has to be found as a button by its name. The attribute is compared as
    // text, hence 'true' in quotes.
    await expect(canvas.getByRole('button', { name: 'Fleckenratgeber' })).toHaveAttribute('aria-disabled', 'true');
  },
};

export const ProgramsAndModes: Story = {
  // The first program has all its optional parts and the second only a long title and an action,
  // which shows both extremes. Badges are passed as arrays, so each needs a key that is unique
  // within its array. 'Quiet mode' and 'Turbo' share a custom height, and 'Turbo' has a handler
  // although it's disabled.
  render: () => (
    <Box gap={24}>
      <Group name="Program detail">
        <Cards.ProgramDetail
          title="Quick wash 30"
          details="For a small load that is lightly soiled"
          searchString="wash"
          tags={['Everyday', 'Quick']}
          badges={[<Icon.Theme key="eco" variant="eco" />, <Icon.Theme key="favorite" variant="favorite" />]}
          faviconSource={image}
          action={{ onPress }}
        />
        <Cards.ProgramDetail title="Mischwäsche mit Allergikerschutz und Zusatzspülgang" action={{ onPress }} />
      </Group>
      <Group name="Mode summary">
        <Grid.Row>
          <Grid.Col span={4}>
            <Cards.ModeSummary
              title="Living area"
              temperature={{ state: 'warm', label: '21.5', unit: '°C' }}
              badges={[<Badges.State key="on" variant="enabled" label="On" />]}
              onPress={onPress}
            />
          </Grid.Col>
          <Grid.Col span={4}>
            <Cards.ModeSummary
              title="Warmwasserspeicher"
              largeTitle
              temperature={{ state: 'error', label: '--' }}
              description="Sensor missing"
              onPress={onPress}
            />
          </Grid.Col>
          <Grid.Col span={4}>
            <Cards.ModeSummary
              title="Quiet mode"
              customHeight={148}
              icon={<Icon.State name="icon.wash.no-sound" />}
              onPress={onPress}
            />
          </Grid.Col>
          <Grid.Col span={4}>
            <Cards.ModeSummary
              title="Turbo"
              customHeight={148}
              icon={<Icon.State name="icon.cross.turbo" variant="disabled" />}
              onPress={onPress}
              isDisabled
            />
          </Grid.Col>
        </Grid.Row>
        <Cards.ModeSummary
          isFullWidth
          title="Cooling"
          icon={<Icon.State name="icon.cross.wind" variant="active" />}
          temperature={{ state: 'cool', label: '19', unit: '°C' }}
          description="Cools the rooms until the temperature that you have chosen is reached, then goes on quietly."
          largeDescription
        />
      </Group>
    </Box>
  ),
};

export const Loading: Story = {
  // Empty titles and lists fill props that have no data yet. ApplianceName, for one, requires a
  // name but returns its skeleton before it would render it.
  render: () => (
    <Box gap={16}>
      <Cards.Editorial isLoading />
      <Cards.Highlight illustrationName="SEARCH" isLoading />
      <Cards.Feature button={{ label: '', onPress }} isLoading />
      <Cards.ProgramDetail title="" isLoading />
      <Cards.DashboardProgram title="" blocks={[]} isLoading />
      <Cards.MaintenanceCard title="" isLoading />
      <Cards.ApplianceName name="" isLoading />
      <Cards.WidgetCard title="" iconMonochromeName="icon.cross.weight" isLoading />
    </Box>
  ),
  play: async ({ canvas }) => {
    // Name and busy state together tell placeholders from a real progress bar. The name goes
    // through `translate`, so the test doesn't depend on the wording of one language.
    const placeholders = canvas.getAllByRole('progressbar', {
      name: translate('DS.ACCESSIBILITY.LOADING'),
      busy: true,
    });
    // One for each of the eight cards above. A card added to this story raises the number, and a
    // card that announces its placeholder twice fails the test.
    await expect(placeholders).toHaveLength(8);
  },
};
