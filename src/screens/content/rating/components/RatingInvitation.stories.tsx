/*
 * Plays the answer "no" to the rating invitation, once without and once with a feedback form. Both
 * stories start with the same click, and the state prepared beforehand decides which step follows.
 * The argument of `closeStoreFeedback` then tells how it ended: false for a mere dismissal, true
 * after the form was chosen.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen, userEvent } from 'storybook/test';
import { UsabillaService } from '@/app/frame/analytics/UsabillaService';
import { getStore } from '@/app/core/storeHandle';
import { asPage } from '@/notifications/asPage';
import { configSlice } from '@/services/configuration/state/configSlice';
import { currentLanguage } from '@/session/configuration/currentLanguage';
import { RatingInvitation } from './RatingInvitation';

const meta = {
  component: RatingInvitation,
  args: { name: 'Anna', closeStoreFeedback: fn() },
  decorators: [asPage],
  parameters: { slices: [configSlice] },
} satisfies Meta<typeof RatingInvitation>;
export default meta;
type Story = StoryObj<typeof meta>;

const sayNo = async () => userEvent.click(await screen.findByRole('button', { name: 'Not really' }));

/** Nothing is offered that couldn't be opened. */
export const WithoutForm: Story = {
  async play({ args }) {
    await sayNo();
    // `queryByRole` returns null for a missing button, where `getByRole` would throw before the
    // expectation is reached.
    await expect(screen.queryByRole('button', { name: 'Give feedback' })).toBeNull();
    await userEvent.click(await screen.findByRole('button', { name: 'Got it' }));
    await expect(args.closeStoreFeedback).toHaveBeenCalledWith(false);
  },
};

export const WithForm: Story = {
  beforeEach() {
    const showForm = fn();
    UsabillaService.running = { initialize() {}, sendEvent() {}, showForm };
    const form = { key: currentLanguage(), value: 'form' };
    getStore().dispatch(configSlice.actions.storeFeedbackSupportedLanguages([form]));
    // Storybook runs the returned function as cleanup. `running` is static, so without this the
    // fake service would still be there for the stories that follow.
    return () => void (UsabillaService.running = undefined);
  },
  async play({ args }) {
    await sayNo();
    await userEvent.click(await screen.findByRole('button', { name: 'Give feedback' }));
    await expect(args.closeStoreFeedback).toHaveBeenCalledWith(true);
  },
};
