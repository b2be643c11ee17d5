/*
 * Runs the camera screens in a browser without a real camera or permission dialog. Before each
 * story, the permission functions and navigator.mediaDevices are replaced by fakes, and the
 * returned function puts them back. The fakes read two variables, status and cameras, at the time
 * of each call, so a story can change the permission or remove the camera even while it runs. The
 * picture comes from a canvas that is painted continuously, and the tests follow it from the video
 * through the stored file to the recognition of food.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, userEvent, waitFor } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { dragInStory } from '@/_shared/design-system/components/sliders/dragInStory';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { PermissionsService } from '@/app/frame/permissions/PermissionsService';
import { permissions } from '@/platform/permissions/permissions';
import type { PermissionStatus } from '@/platform/permissions/types';
import { storage } from '@/platform/storage/storage';
import { configSlice } from '@/services/configuration/state/configSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { OverlayType } from '../scan/model/OverlayType';
import { CameraCaptureOverlay } from './CameraCaptureOverlay';
import { SharedCameraScreen } from './SharedCameraScreen';
import { QemSnapPicture } from './QemSnapPictureScreen';
import { typeFlash } from './typeFlash';
import { useSnapshot } from './useSnapshot';

let status: PermissionStatus;
/**
 * The kinds of the devices that are reported. With an empty list, getUserMedia fails as well.
 */
let cameras: string[];

/** A camera that sees a ball roll over a table. */
function fakeCamera() {
  const canvas = document.createElement('canvas');
  // The tests rely on this size: they wait for a video 1200 pixels wide.
  [canvas.width, canvas.height] = [1200, 1600];
  const paint = canvas.getContext('2d')!;
  const draw = () => {
    const gradient = paint.createLinearGradient(0, 0, 0, 1600);
    gradient.addColorStop(0, '#8FA3A8');
    gradient.addColorStop(1, '#C9B79C');
    paint.fillStyle = gradient;
    paint.fillRect(0, 0, 1200, 1600);
    paint.fillStyle = '#FFFFFF';
    paint.fillRect(350, 350, 500, 900);
    paint.fillStyle = '#0A648B';
    paint.beginPath();
    // The centre swings between 400 and 800, once in about 3.1 seconds. An end angle of 7 is more
    // than a full turn of about 6.28, so the circle is closed.
    paint.arc(600 + 200 * Math.sin(performance.now() / 500), 800, 60, 0, 7);
    paint.fill();
  };
  draw();
  // A new picture every 50 milliseconds matches the 20 frames a second of the stream.
  const timer = setInterval(draw, 50);
  const stream = canvas.captureStream(20);
  stream.getTracks()[0]!.addEventListener('ended', () => clearInterval(timer));
  return stream;
}

const meta = {
  component: SharedCameraScreen,
  parameters: { slices: [configSlice, utilsSlice] },
  args: {
    overlayType: OverlayType.RECEIPT_SCAN,
    enableOverlay: true,
    showCamera: true,
    centeredMessage: 'Place the whole receipt inside the frame',
  },
  argTypes: { overlayType: { control: 'select', options: Object.values(OverlayType) } },
  async beforeEach() {
    status = 'granted';
    cameras = ['videoinput'];
    const { check, request } = permissions;
    permissions.check = async () => status;
    permissions.request = async () => status;
    // Browsers define mediaDevices on the prototype, so there is usually no descriptor on
    // navigator itself. Deleting the fake then uncovers the browser's own property again.
    const devices = Object.getOwnPropertyDescriptor(navigator, 'mediaDevices');
    // Without configurable, the fake could be neither replaced nor deleted afterwards.
    Object.defineProperty(navigator, 'mediaDevices', {
      configurable: true,
      value: {
        enumerateDevices: async () => cameras.map((kind) => ({ kind })),
        getUserMedia: async () => (cameras.length ? fakeCamera() : Promise.reject(new Error('No camera'))),
      },
    });
    // Drops the shared instance, so that nothing it remembers about permissions reaches the next
    // story.
    PermissionsService.destroyInstance();
    for (const key of await storage.getAllKeys()) await storage.removeItem(key);
    return () => {
      Object.assign(permissions, { check, request });
      if (devices) Object.defineProperty(navigator, 'mediaDevices', devices);
      else Reflect.deleteProperty(navigator, 'mediaDevices');
    };
  },
  render: function Screen(args) {
    // The hook ties both halves together: camera goes to the screen, and controls to the buttons
    // above it.
    const { camera, controls } = useSnapshot();
    return (
      <Box height={780} style={{ margin: -16 }}>
        <SharedCameraScreen {...args} {...camera}>
          <CameraCaptureOverlay {...controls} />
        </SharedCameraScreen>
      </Box>
    );
  },
} satisfies Meta<typeof SharedCameraScreen>;
export default meta;

type Story = StoryObj<typeof meta>;

export const Live: Story = {};

async function storedPictures() {
  const { createDirectory, appDirs } = FileSystemService.getInstance();
  const path = `${appDirs.CacheDir}pictures`;
  // Has to come first, because getDirectoryHandle fails for a folder that doesn't exist.
  await createDirectory(path);
  let folder = await navigator.storage.getDirectory();
  // The same folder as the path above, but walked step by step in the browser's private file
  // system.
  for (const name of ['kuv-files', 'cache', 'person', 'pictures']) folder = await folder.getDirectoryHandle(name);
  const names: string[] = [];
  for await (const name of folder.keys()) names.push(name);
  return names;
}

export const TakesAPicture: Story = {
  async play({ canvas, canvasElement }) {
    // Pictures of earlier runs may still be there, so the test compares with this count instead of
    // expecting a single file.
    const before = await storedPictures();
    // The width is 0 until the stream has delivered its metadata, and a picture can't be taken
    // sensibly before.
    await waitFor(() => expect(canvasElement.querySelector('video')?.videoWidth).toBe(1200));
    await userEvent.click(canvas.getByRole('button', { name: 'Take the picture' }));
    await canvas.findByRole('button', { name: 'Use the picture' });
    // An image element exists before its content is decoded; until then its natural width is 0.
    const picture = await waitFor(() => {
      const found = canvasElement.querySelector<HTMLImageElement>('img[src^="blob:"]');
      if (!found?.naturalWidth) throw new Error('The picture is not there yet');
      return found;
    });
    // The 1200 by 1600 frame scaled by 0.45, which keeps the ratio of 3 to 4.
    await expect([picture.naturalWidth, picture.naturalHeight]).toEqual([540, 720]);
    await expect(canvas.queryByText(/whole receipt/)).toBeNull();
    // The picture in full size is gone.
    await waitFor(async () => expect(await storedPictures()).toHaveLength(before.length + 1));
  },
};

export const MarksAnArea: Story = {
  args: { onSelectArea: fn(), enableOverlay: false, centeredMessage: undefined },
  async play({ args, canvas }) {
    const layer = await canvas.findByTestId('drag-layer');
    await dragInStory(layer, [
      [20, 20],
      [100, 150],
    ]);
    // The area is as large as the second pair itself, 100 by 150, and not as its difference from
    // the first, 80 by 130.
    await waitFor(() => expect(args.onSelectArea).toHaveBeenCalledWith(expect.objectContaining({ w: 100, h: 150 })));
    await expect(canvas.getByTestId('drag-rectangle')).toHaveStyle({ width: '100px', height: '150px' });
  },
};

export const FromRefusalToSettingsAndBack: Story = {
  async play({ canvas, canvasElement }) {
    status = 'blocked';
    // Stands for the return to the app, for example from the settings, after which the permission
    // is checked again.
    document.dispatchEvent(new Event('visibilitychange'));
    await canvas.findByText('No access to your camera');
    await expect(canvas.queryByRole('button', { name: 'Take the picture' })).toBeNull();
    status = 'granted';
    document.dispatchEvent(new Event('visibilitychange'));
    await waitFor(() => expect(canvasElement.querySelector('video')).not.toBeNull());
  },
};

export const WithoutCamera: Story = {
  // Runs after the beforeEach of meta, and so overrides the values set there. Unlike with the
  // blocked status above, the button stays, since a picture can be chosen instead.
  async beforeEach() {
    cameras = [];
    status = 'denied';
  },
  async play({ canvas }) {
    await canvas.findByText(/choose a picture instead/);
    await canvas.findByRole('button', { name: 'Take the picture' });
  },
};

export const Controls: Story = {
  render: () => (
    <Box gap={16}>
      <CameraCaptureOverlay capturePhoto={() => {}} SvgElement={typeFlash[0]!.svg} />
      <CameraCaptureOverlay capturePhoto={() => {}} SvgElement={typeFlash[1]!.svg} disableGalleryIcon />
      <CameraCaptureOverlay capturePhoto={() => {}} pictureLoaded />
    </Box>
  ),
};

function Food() {
  const [ingredients, setIngredients] = useState<{ id: string; label: string }[]>([]);
  const [found, setFound] = useState(false);
  return (
    <Box height={780} style={{ margin: -16 }}>
      <QemSnapPicture
        ingredients={ingredients}
        showSuccess={found}
        fetchIngredient={({ image }) => {
          // The end of the image string serves as the id. The underscore in the label is expected
          // to appear as a space.
          setIngredients([...ingredients, { id: image.slice(-20), label: 'Red_pepper' }]);
          setFound(true);
        }}
        clearError={() => {}}
        clearSuccess={() => setFound(false)}
      />
    </Box>
  );
}

export const RecognisesFood: Story = {
  render: () => <Food />,
  async play({ canvas, canvasElement }) {
    await waitFor(() => expect(canvasElement.querySelector('video')?.videoWidth).toBe(1200));
    await userEvent.click(canvas.getByRole('button', { name: 'Take the picture' }));
    await userEvent.click(await canvas.findByRole('button', { name: 'Use the picture' }));
    await canvas.findByText('Red pepper');
    // After the success the screen returns to the camera, ready for the next ingredient.
    await canvas.findByRole('button', { name: 'Take the picture' });
  },
};

/**
 * Outside the component, so that the test can look at its calls.
 */
const onFood = fn();

/** Food whose answer never comes, and a button that opens and closes a page above it. */
function UnknownFood() {
  const [isActive, setIsActive] = useState(true);
  return (
    <Box height={780} style={{ margin: -16 }}>
      <ActionButton label="Another page" onPress={() => setIsActive(!isActive)} />
      <QemSnapPicture
        isActive={isActive}
        ingredients={[]}
        fetchIngredient={onFood}
        clearError={() => {}}
        clearSuccess={() => {}}
      />
    </Box>
  );
}

export const KeepsThePictureWhileItIsRecognised: Story = {
  render: () => <UnknownFood />,
  async play({ canvas, canvasElement }) {
    // The mock outlives a run, and calls from an earlier one would break the check for exactly one
    // call.
    onFood.mockClear();
    await waitFor(() => expect(canvasElement.querySelector('video')?.videoWidth).toBe(1200));
    await userEvent.click(canvas.getByRole('button', { name: 'Take the picture' }));
    await userEvent.click(await canvas.findByRole('button', { name: 'Use the picture' }));
    await waitFor(() => expect(onFood).toHaveBeenCalledOnce());
    // While the answer is pending, the picture can't be discarded.
    await expect(canvas.queryByRole('button', { name: 'Take it again' })).toBeNull();

    // The answer may have come meanwhile, and was ignored then.
    for (let press = 0; press < 2; press += 1)
      await userEvent.click(canvas.getByRole('button', { name: 'Another page' }));
    // The first press made the screen inactive and the second active again. The picture is still
    // there, but no longer waits for an answer, so it can be replaced.
    await canvas.findByRole('button', { name: 'Take it again' });
  },
};
