import type { Permission, Permissions, PermissionStatus } from './types';

type Source = Record<'check' | 'request', () => Promise<PermissionStatus>>;

const named = { granted: 'granted', prompt: 'denied', denied: 'blocked' } as const;

/** Browsers that can't tell are asked when it matters. */
const query = async (name: string): Promise<PermissionStatus> => {
  try {
    return named[(await navigator.permissions.query({ name: name as PermissionName })).state];
  } catch {
    return 'denied';
  }
};

/** The question comes with the first use. */
const byUse = (name: string, open: () => Promise<unknown>): Source => ({
  check: () => query(name),
  async request() {
    const worked = await open().then(
      () => true,
      () => false,
    );
    return worked ? 'granted' : query(name);
  },
});

const location = byUse(
  'geolocation',
  () => new Promise((resolve, reject) => navigator.geolocation.getCurrentPosition(resolve, reject)),
);

/** Safari asks, the others don't. */
const askForMotion = async (): Promise<PermissionStatus> => {
  if (typeof DeviceMotionEvent === 'undefined') return 'unavailable';
  const { requestPermission } = DeviceMotionEvent as { requestPermission?: () => Promise<PermissionState> };
  return requestPermission ? named[await requestPermission()] : 'granted';
};

const given: Source = { check: async () => 'granted', request: async () => 'granted' };

const sources: Record<Permission, Source> = {
  location,
  // As long as the page is there.
  backgroundLocation: location,
  camera: byUse('camera', async () => {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true });
    for (const track of stream.getTracks()) track.stop();
  }),
  // The person hands over each file by the browser's own chooser.
  photoLibrary: given,
  notifications: {
    check: async () =>
      typeof Notification === 'undefined'
        ? 'unavailable'
        : named[Notification.permission === 'default' ? 'prompt' : Notification.permission],
    request: async () =>
      typeof Notification === 'undefined'
        ? 'unavailable'
        : named[await Notification.requestPermission().then((answer) => (answer === 'default' ? 'prompt' : answer))],
  },
  motion: { check: askForMotion, request: askForMotion },
};

export const permissions: Permissions = {
  check: (permission) => sources[permission].check(),
  request: (permission) => sources[permission].request(),
  locationAccuracy: async () => undefined,
};
