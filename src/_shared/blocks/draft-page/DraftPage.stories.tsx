import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, screen, userEvent, waitFor } from 'storybook/test';
import { ItemSemantic } from '@/_shared/design-system/components/items/ItemSemantic';
import { NavigationService } from '@/app/core/NavigationService';
import { StoryStack } from '../StoryStack';
import { DraftPage } from './DraftPage';
import { useDraft } from './useDraft';

interface QuietModeProps {
  isRefused?: boolean;
  isSlow?: boolean;
}

function QuietMode({ isRefused, isSlow }: QuietModeProps) {
  const draft = useDraft({ isOn: false });
  const [hasFailed, setHasFailed] = useState(false);
  const [isSaving, setIsSaving] = useState(false);
  const { isOn } = draft.values;
  return (
    <DraftPage
      title="Quiet mode"
      draft={draft}
      hasFailed={hasFailed}
      isSaving={isSaving}
      guardsWhileSaving
      onSave={() => {
        if (isSlow) setIsSaving(true);
        else if (isRefused) setHasFailed(true);
        else NavigationService.goBack();
      }}
    >
      <ItemSemantic
        title="Nachtabsenkungsgeräuschminderung"
        interactionType="toggle"
        isSelected={isOn}
        onPress={() => draft.change({ isOn: !isOn })}
      />
    </DraftPage>
  );
}

const meta = {
  component: QuietMode,
  decorators: [
    (Story) => (
      <StoryStack>
        <Story />
      </StoryStack>
    ),
  ],
} satisfies Meta<typeof QuietMode>;
export default meta;

type Story = StoryObj<typeof meta>;

const QUESTION = 'Leave without saving?';
const flip = async () => userEvent.click(await screen.findByRole('switch'));
const press = async (name: string) => userEvent.click(await screen.findByRole('button', { name }));
const standsOn = (name: string) => waitFor(() => expect(NavigationService.getCurrentRouteName()).toBe(name));

export const AsksAndLeavesOnce: Story = {
  play: async () => {
    await flip();
    await press('Back');
    await press('No, stay');
    await waitFor(() => expect(screen.queryByText(QUESTION)).toBeNull());
    await expect(screen.getByRole('switch')).toBeChecked();

    // As the phone's button does it, pressed twice.
    NavigationService.goBack();
    NavigationService.goBack();
    const confirm = await screen.findByRole('button', { name: 'Yes, leave' });
    await standsOn('Story');
    confirm.click();
    confirm.click();
    await standsOn('Before');
  },
};

export const ChangeTakenBack: Story = {
  play: async () => {
    await flip();
    await flip();
    await press('Back');
    await standsOn('Before');
  },
};

export const Saved: Story = {
  play: async () => {
    await flip();
    await press('Save');
    await standsOn('Before');
  },
};

export const Refused: Story = {
  args: { isRefused: true },
  play: async () => {
    await flip();
    await press('Save');
    await screen.findByRole('alert');
    NavigationService.goBack();
    await screen.findByText(QUESTION);
  },
};

export const LeftWhileSaving: Story = {
  args: { isSlow: true },
  play: async () => {
    await flip();
    await press('Save');
    await press('Back');
    await screen.findByText(QUESTION);
  },
};

export const SignedOut: Story = {
  play: async () => {
    await flip();
    NavigationService.getNavigation()?.dispatch({ type: 'RESET', payload: { routes: [{ name: 'First' }] } });
    await standsOn('First');
  },
};
