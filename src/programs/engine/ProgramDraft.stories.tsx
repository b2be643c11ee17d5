/*
 * Exercises the program draft through a small page, with machines from the catalogue in the app's
 * store. The function 'on' gives a story its program and fills the store before it renders;
 * Options then opens the program and shows the draft's rows and duration. Play functions press
 * rows and read the values that follow. As a press moves a row on by one value, the outcome
 * depends on the number and order of the presses before it.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, userEvent, waitFor } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { Typography } from '@/_shared/design-system/components/Typography';
import { hoursAndMinutes } from '@/app/core/durations';
import { getStore } from '@/app/core/storeHandle';
import { translate } from '@/app/core/translate';
import { dishwashers } from '@/appliances/catalogue/families/dishwashers';
import { dryers } from '@/appliances/catalogue/families/dryers';
import { washerDryers } from '@/appliances/catalogue/families/washers';
import type { Model } from '@/appliances/catalogue/Model';
import { restsUnderOther } from '@/appliances/components/restsUnderOther';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { selectedCommandSlice } from '@/appliances/state/selectedCommandSlice';
// With the story, as its code can take longer than a question may.
import '@/notifications/components/NotificationView';
import { NotificationProvider } from '@/notifications/NotificationProvider';
import { rowsOf, rowText } from './model/draft/readDraft';
import { PAGE_CLUSTERS } from './model/options/optionRows';
import type { ParameterView } from './model/options/ParameterView';
import type { CommandSource } from './model/ProgramCommand';
import { machineOf } from './test/machineOf';
import { useHygienicCheck } from './useHygienicCheck';
import { useOpenProgram } from './useOpenProgram';
import { useProgramDraft } from './useProgramDraft';

/**
 * Wraps round at the end: with three options, the last at index 2 leads to (2 + 1) % 3 = 0. A
 * value that isn't among the options gives -1 and so leads to the first. Without options there is
 * no next value and the result is an empty string.
 */
const nextValue = ({ options, value }: ParameterView) =>
  options[(options.findIndex((option) => option.value === value) + 1) % options.length]?.value ?? '';

/** A minimal page with a program's draft. Pressing a row selects its next value. */
function Options({ picked }: { picked: CommandSource }) {
  useOpenProgram(picked);
  useHygienicCheck();
  const open = useProgramDraft();
  // Nothing is rendered before there is a draft, which is why the play functions begin with a
  // findBy query, as that waits.
  if (!open) return null;
  return (
    <Box gap={16}>
      <Typography variant="title_md">{hoursAndMinutes(open.figures.minutes ?? 0)}</Typography>
      <List.Item>
        {PAGE_CLUSTERS.flatMap((cluster) => rowsOf(open.draft, cluster)).map((row) => (
          <Item.Semantic
            key={row.key}
            testID={row.key}
            title={translate(row.label)}
            interactionType="navigation"
            leadingIcon={{ iconMonochromeName: row.icon }}
            feedback={{ label: rowText(row) }}
            onPress={() => open.change({ [row.key]: nextValue(row) })}
          />
        ))}
      </List.Item>
    </Box>
  );
}

/**
 * The provider is needed for the question about hygiene, whose buttons some stories press or look
 * for.
 */
const meta = {
  component: Options,
  parameters: { slices: [appliancesSlice, selectedCommandSlice] },
  decorators: [
    (Story) => (
      <NotificationProvider>
        <Story />
      </NotificationProvider>
    ),
  ],
} satisfies Meta<typeof Options>;
export default meta;
type Story = StoryObj<typeof meta>;

/**
 * Meant to be spread first in a story: args given after it replace the picked program, while
 * beforeEach still sets up the machine.
 */
const on = (model: Model, programName: string): Story => ({
  args: { picked: { command: { programName } } },
  // Runs before the story renders, so the appliance is stored and active, and its commands are
  // there, when Options mounts.
  beforeEach() {
    const { appliance, commands } = machineOf(model);
    const { actions } = appliancesSlice;
    getStore().dispatch(actions.storeAppliances([appliance]));
    getStore().dispatch(actions.setActiveApplianceId(appliance.macAddress));
    getStore().dispatch(actions.storeApplianceCommands({ applianceId: appliance.macAddress, commands }));
  },
});

export const WasherDryer: Story = {
  ...on(washerDryers.plovendar, 'PROGRAMS.WM_WD.RESISTANT_COTTON'),
  // One press on steam shortens the program from 4h 55m to 2h 59m. The new duration is awaited
  // before drying is read, as that last check doesn't wait by itself.
  async play() {
    await screen.findByText('4h 55m');
    await userEvent.click(screen.getByTestId('steamLevel'));
    await screen.findByText('2h 59m');
    await expect(screen.getByTestId('drying')).toHaveTextContent('Off');
  },
};

/**
 * Wrapped once, outside the story. Wrapping within render would make a new component type each
 * time, and React would mount the page anew and lose its state.
 */
const OptionsPage = restsUnderOther(Options);

/** The options stay as they were chosen. */
export const AfterAnotherAppliancesProgram: Story = {
  ...on(washerDryers.plovendar, 'PROGRAMS.WM_WD.RESISTANT_COTTON'),
  render: (args) => <OptionsPage {...args} />,
  async play() {
    await userEvent.click(await screen.findByTestId('steamLevel'));
    await screen.findByText('2h 59m');
    const { dispatch, getState } = getStore();
    // Remembered before the switch, as the active id is about to be overwritten.
    const own = appliancesSlice.selectors.getActiveApplianceId(getState());
    dispatch(appliancesSlice.actions.setActiveApplianceId('other'));
    // This replaces the selected command, which until now was that of the page's own program.
    dispatch(selectedCommandSlice.actions.setSelectedCommand({ draftFor: 'other' }));
    // The row must still be found and merely be hidden: getByTestId would throw if the page had
    // been unmounted.
    await waitFor(() => expect(screen.getByTestId('steamLevel')).not.toBeVisible());
    dispatch(appliancesSlice.actions.setActiveApplianceId(own));
    await waitFor(() => expect(screen.getByTestId('steamLevel')).toBeVisible());
    // The duration is still the one with steam, so the choice has survived although the selected
    // command was replaced in between.
    await screen.findByText('2h 59m');
  },
};

/**
 * Without a play function it only checks that the program opens and renders.
 */
export const Dishwasher: Story = on(dishwashers.q42, 'PROGRAMS.DW.INTENSIVE');

export const HygienicDryer: Story = {
  ...on(dryers.plomb4k1, 'PROGRAMS.TD.COTTON'),
  async play() {
    await userEvent.click(await screen.findByTestId('sterilizationStatus'));
    await waitFor(() => expect(screen.getByTestId('sterilizationStatus')).toHaveTextContent('On'));
    // The order of the answers matters. Keeping hygiene brings the heat back to High, so the
    // second round can press it down again. Turning hygiene off lets the Minimum stand, and with
    // that the reason for asking is gone.
    for (const [answer, heat, hygiene] of [
      ['Keep it on', 'High', 'On'],
      ['Turn it off', 'Minimum', 'Off'],
    ] as const) {
      await userEvent.click(screen.getByTestId('tempLevel'));
      await userEvent.click(await screen.findByRole('button', { name: answer }, { timeout: 10_000 }));
      // The question must be gone before the values are read, as the two checks below look only
      // once.
      await waitFor(() => expect(screen.queryByRole('button', { name: answer })).toBeNull());
      await expect(screen.getByTestId('tempLevel')).toHaveTextContent(heat);
      await expect(screen.getByTestId('sterilizationStatus')).toHaveTextContent(hygiene);
    }
  },
};

/**
 * A program that is opened with hygiene already on. One press on the heat level '3' leads to High,
 * as OpenedWithHygiene shows; HygieneSwitchedOnAgain replaces the level with '1' to begin at the
 * lower end.
 */
const hygienicCotton = { dryLevel: '3', tempLevel: '3', sterilizationStatus: '1' };

/** Whoever has switched it on is also asked about the heat that the program was opened with. */
export const HygieneSwitchedOnAgain: Story = {
  ...on(dryers.plomb4k1, 'PROGRAMS.TD.COTTON'),
  args: {
    picked: { command: { programName: 'PROGRAMS.TD.COTTON', parameters: { ...hygienicCotton, tempLevel: '1' } } },
  },
  async play() {
    // Both elements are looked up once and read again after each press. That works because the
    // rows are keyed by their option and so keep their elements.
    const [heat, hygiene] = [await screen.findByTestId('tempLevel'), screen.getByTestId('sterilizationStatus')];
    await userEvent.click(hygiene);
    await waitFor(() => expect(hygiene).toHaveTextContent('Off'));
    await userEvent.click(hygiene);
    // Switching hygiene on again raises the heat by itself. Only from High is the next press a
    // step down, back to the Minimum.
    await waitFor(() => expect(heat).toHaveTextContent('High'));
    await userEvent.click(heat);
    await waitFor(() => expect(heat).toHaveTextContent('Minimum'));
    await screen.findByRole('button', { name: 'Keep it on' }, { timeout: 10_000 });
  },
};

/** It asks about a lower heat that somebody chooses, not about what the program was opened with, nor about a higher one. */
export const OpenedWithHygiene: Story = {
  ...on(dryers.plomb4k1, 'PROGRAMS.TD.COTTON'),
  args: { picked: { command: { programName: 'PROGRAMS.TD.COTTON', parameters: hygienicCotton } } },
  async play() {
    const heat = await screen.findByTestId('tempLevel');
    await userEvent.click(heat);
    await waitFor(() => expect(heat).toHaveTextContent('High'));
    // That something doesn't appear can't be awaited, so a question raised by mistake gets 1.5
    // seconds to show up before the check.
    await new Promise((resolve) => setTimeout(resolve, 1500));
    await expect(screen.queryByRole('button', { name: 'Keep it on' })).toBeNull();
    // High is the last value, so this press wraps round to a lower heat, and now the question has
    // to come.
    await userEvent.click(heat);
    await screen.findByRole('button', { name: 'Keep it on' }, { timeout: 10_000 });
  },
};
