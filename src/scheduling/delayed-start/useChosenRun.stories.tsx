/*
 * Plays what happens to the time on the page when the tariff arrives late. A button moves the
 * proposal from 1 to 10 hours ahead and supplies its reason. The stories check that this replaces
 * an untouched time but not a chosen one, and that the choice survives another page writing to the
 * same slice.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Suspense, useState } from 'react';
import { expect, userEvent, waitFor } from 'storybook/test';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { getStore } from '@/app/core/storeHandle';
import { Rest } from '@/app/frame/navigation/withSubject';
import { scheduleSlice } from '../state/scheduleSlice';
import { runFrom, type Timing } from './model/timing';
import { useChosenRun } from './useChosenRun';

const HOUR = 3_600_000;
/**
 * A fixed moment, so the hours in the texts don't depend on when the stories run.
 */
const NOW = Date.UTC(2026, 2, 9, 12);
const timing: Timing = { duration: 60, step: 30, longestDelay: 1440, reckoned: 0 };

/** The tariff arrives while the person chooses a time. */
function LateTariff() {
  const [hasTariff, setHasTariff] = useState(false);
  const proposed = runFrom(timing, NOW + (hasTariff ? 10 : 1) * HOUR, NOW);
  // The reason has to change together with the proposal, as useChosenRun begins again on a new
  // reason and not on a new proposal.
  const { run, chooseTime } = useChosenRun(timing, proposed, NOW, hasTariff ? 'tariff' : undefined);
  return (
    <Box gap={8}>
      <Typography variant="body_md_regular">{`In ${Math.round((run.start - NOW) / HOUR)} hours`}</Typography>
      <ActionButton label="In 5 hours" onPress={() => chooseTime(NOW + 5 * HOUR)} />
      <ActionButton label="Tariff" onPress={() => setHasTariff(true)} />
    </Box>
  );
}

const meta = { component: LateTariff, parameters: { slices: [scheduleSlice] } } satisfies Meta<typeof LateTariff>;
export default meta;

type Story = StoryObj<typeof meta>;

export const ProposesTheCheapestTime: Story = {
  play: async ({ canvas }) => {
    await canvas.findByText('In 1 hours');
    await userEvent.click(canvas.getByRole('button', { name: 'Tariff' }));
    await canvas.findByText('In 10 hours');
  },
};

export const KeepsAChosenTime: Story = {
  play: async ({ canvas }) => {
    await userEvent.click(canvas.getByRole('button', { name: 'In 5 hours' }));
    await userEvent.click(canvas.getByRole('button', { name: 'Tariff' }));
    // The two matches are the button's label and the text. Had the tariff won, the text would say
    // 10 hours and leave one match.
    await expect(await canvas.findAllByText('In 5 hours')).toHaveLength(2);
  },
};

/**
 * The story's render replaces this with its state setter, so that play can switch the page from
 * outside.
 */
let setResting = (_: boolean) => {};

export const KeepsItUnderAnotherAppliancesPage: Story = {
  render: function Page() {
    const [isResting, set] = useState(false);
    setResting = set;
    return <Suspense>{isResting ? <Rest /> : <LateTariff />}</Suspense>;
  },
  play: async ({ canvas }) => {
    // The same element is expected to be hidden and shown again, so LateTariff must keep its state
    // in between.
    const button = canvas.getByRole('button', { name: 'In 5 hours' });
    await userEvent.click(button);
    setResting(true);
    await waitFor(() => expect(button).not.toBeVisible());
    // Stands for a time chosen on the other page. If the hook didn't write its own choice again on
    // return, the text would say 8 hours.
    getStore().dispatch(scheduleSlice.actions.setSelectedStartTime(new Date(NOW + 8 * HOUR).toISOString()));
    setResting(false);
    await waitFor(() => expect(button).toBeVisible());
    await expect(await canvas.findAllByText('In 5 hours')).toHaveLength(2);
  },
};
