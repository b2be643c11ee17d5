/*
 * Shows the gate before the system's question, after a refusal and after changes made in the
 * settings. The platform's `check` and `request` are replaced by functions that read the shared
 * `status` when called, so a story can change the answer while it runs. The originals are put back
 * afterwards.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, userEvent } from 'storybook/test';
import { Typography } from '@/_shared/design-system/components/Typography';
import { permissions } from '@/platform/permissions/permissions';
import type { PermissionStatus } from '@/platform/permissions/types';
import { storage } from '@/platform/storage/storage';
import { PermissionsService } from '../PermissionsService';
import { PermissionGate } from './PermissionGate';

let status: PermissionStatus;

const meta = {
  component: PermissionGate,
  args: {
    permission: 'camera',
    reason: 'Kuv reads the code on your appliance with it.',
    children: <Typography variant="body_md_regular">The camera</Typography>,
  },
  async beforeEach() {
    status = 'denied';
    const { check, request } = permissions;
    permissions.check = async () => status;
    permissions.request = async () => status;
    // A refusal cached or stored by a former story would make the gate open in its refused state.
    PermissionsService.destroyInstance();
    for (const key of await storage.getAllKeys()) await storage.removeItem(key);
    return () => Object.assign(permissions, { check, request });
  },
} satisfies Meta<typeof PermissionGate>;
export default meta;

export const Asks: StoryObj<typeof meta> = {};

export const FromRefusalToSettingsAndBack: StoryObj<typeof meta> = {
  async play({ canvas }) {
    await userEvent.click(await canvas.findByRole('button', { name: 'Continue' }));
    await canvas.findByText('No access to your camera');
    await expect(canvas.getByText(/reads the code.*browser’s settings/)).toBeVisible();
    // A browser's settings open beside the page.
    status = 'granted';
    window.dispatchEvent(new Event('focus'));
    await canvas.findByText('The camera');
    // With 'denied' the gate would offer to ask again, since the granted check has just removed
    // the noted refusal.
    status = 'blocked';
    document.dispatchEvent(new Event('visibilitychange'));
    await canvas.findByText('No access to your camera');
  },
};
