/*
 * Shows the export modal for a PDF, once with and once without `navigator.share`. Each story sets
 * that property before it renders, and its play function then checks which options the sheet
 * offers.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen } from 'storybook/test';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { ExportWineListModal } from './ExportWineListModal';

const meta = {
  component: ExportWineListModal,
  args: { exportFormat: 'pdf', exportUrl: 'https://files.kuv.example/list.pdf', onClose: fn() },
  parameters: { slices: [notificationsSlice] },
} satisfies Meta<typeof ExportWineListModal>;
export default meta;

type Story = StoryObj<typeof meta>;

/** Whether the browser has a share sheet. */
const sharing = (share: unknown) => () => {
  // `configurable: true` lets the returned cleanup delete the property again. Without it, the next
  // story couldn't define its own value.
  Object.defineProperty(navigator, 'share', { value: share, configurable: true });
  return () => Reflect.deleteProperty(navigator, 'share');
};

export const WithAShareSheet: Story = {
  beforeEach: sharing(fn()),
  play: async () => {
    await expect(await screen.findByText('Share the PDF')).toBeInTheDocument();
  },
};

export const WithoutOne: Story = {
  beforeEach: sharing(undefined),
  play: async () => {
    // Waits for the sheet first, because `queryByText` looks only once and would also find nothing
    // before the sheet is there.
    await screen.findByText('Save as PDF');
    await expect(screen.queryByText('Share the PDF')).toBeNull();
  },
};
