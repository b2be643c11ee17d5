/*
 * Renders the card of a recipe step while it's being edited, read-only for an oven, and for a
 * refrigerator. Each story's play function then compares the texts of the drawn rows with what its
 * arguments should give.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen, userEvent } from 'storybook/test';
import { CardStepRecipe } from './CardStepRecipe';

const meta = { component: CardStepRecipe } satisfies Meta<typeof CardStepRecipe>;
export default meta;
type Story = StoryObj<typeof meta>;

/**
 * Titles and values are joined without a space, as in 'PreheatOff'. The query throws if the card
 * has no rows.
 */
const rows = () => screen.getAllByTestId(/^step-/).map((row) => row.textContent);

export const InTheEditor: Story = {
  args: { item: { preheatStatus: '0' }, stepIndex: 1, hidePower: true, isAddingRecipe: true, onPressProgram: fn() },
  async play({ args }) {
    await expect(rows()).toEqual(['PreheatOff', 'ProgramChoose', 'TemperatureChoose', 'DurationChoose', 'NoteAdd']);
    // Finds exactly one button, because only the program's row got a handler here; a second
    // pressable row would make this query throw.
    await userEvent.click(screen.getByRole('button'));
    await expect(args.onPressProgram).toHaveBeenCalled();
  },
};

export const AsTheOvenKeepsIt: Story = {
  args: {
    item: { prCode: '99', tempSel: '190', prTime: '75', tempSelEmployedProbe1: '62', preheatStatus: '1' },
    stepIndex: 2,
    isProbeSelected: true,
    applianceCommands: { startProgram: { 'PROGRAMS.OV.ROAST_MEAT': { parameters: { prCode: { fixedValue: '99' } } } } },
  },
  async play() {
    // Neither the preheating nor the 75 minutes gets a row here. The dots in the pattern accept
    // whatever character stands between number and unit.
    await expect(rows().join()).toMatch(/^ProgramRoast meat,Temperature190.°C,Core temperature62.°C$/);
  },
};

export const ForARefrigerator: Story = {
  args: {
    item: { note: 'Leave the dough in the freezer until it’s firm.', duration: 0, temperature: '-18', power: 3 },
    isREF: true,
    videoRecipe: { image: 'images/fallback-recipe' },
  },
  async play() {
    // The note stands above the rows, so it isn't among them.
    await expect(rows()).toEqual(['Temperature-18°']);
  },
};
