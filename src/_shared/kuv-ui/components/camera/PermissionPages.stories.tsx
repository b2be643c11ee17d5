/*
 * Shows the two permission pages together as they look after a refusal on a phone. Before the
 * story runs, the platform's permission check and settings flag are replaced, and they are put
 * back afterwards because other stories share those objects. The route's params are supplied
 * through the navigation context, so no navigator is needed.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Box } from '@/_shared/design-system/components/Box';
import { PermissionsService } from '@/app/frame/permissions/PermissionsService';
import { permissions } from '@/platform/permissions/permissions';
import { systemSettings } from '@/platform/settings/systemSettings';
import { utilsSlice } from '@/services/state/utilsSlice';
import { CameraPermissionDeniedPage } from './CameraPermissionDeniedPage';
import { CameraPermissionScreen } from './CameraPermissionScreen';

/**
 * Encoded because the "#" of the fill colour would otherwise start a URL fragment and cut the
 * image off.
 */
const picture = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96"><circle cx="48" cy="48" r="48" fill="#CFE4EE"/></svg>',
)}`;

const meta = {
  component: CameraPermissionDeniedPage,
  parameters: { slices: [utilsSlice] },
  args: { headerVisible: false },
  beforeEach() {
    // Both originals are read before anything is overwritten, as the cleanup below needs them.
    const { check } = permissions;
    const { canOpen } = systemSettings;
    permissions.check = async () => 'blocked';
    // As on a phone.
    Object.assign(systemSettings, { canOpen: true });
    // Comes after the replacement, so that a service instance created earlier, with an answer from
    // the real check, isn't used.
    PermissionsService.destroyInstance();
    // Storybook runs the returned function when the story is left or started again.
    return () => {
      Object.assign(permissions, { check });
      Object.assign(systemSettings, { canOpen });
    };
  },
} satisfies Meta<typeof CameraPermissionDeniedPage>;
export default meta;

/**
 * Left without params, it stands for a page that was opened with no texts or picture.
 */
const route = (params?: object) => ({ key: 'denied', name: 'PermissionDeniedScreen', params });

export const Refused: StoryObj<typeof meta> = {
  render: (args) => (
    <Box gap={16}>
      <CameraPermissionScreen headerVisible={false} />
      <Box height={360}>
        <NavigationRouteContext
          value={route({
            headerTitle: 'No access to your photos',
            imageSource: picture,
            description: 'To add a receipt from your photos, allow Kuv to read them.',
            textButton: 'Change the permission',
          })}
        >
          <CameraPermissionDeniedPage {...args} />
        </NavigationRouteContext>
      </Box>
      <Box height={40}>
        <NavigationRouteContext value={route()}>
          <CameraPermissionDeniedPage {...args} />
        </NavigationRouteContext>
      </Box>
    </Box>
  ),
};
