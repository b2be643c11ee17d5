import type { Permission, Permissions, PermissionStatus } from './types';

type Source = Record<'check' | 'request', () => Promise<PermissionStatus>>;

/** Notifications call "default" what others call "prompt". */
const named = { granted: 'granted', prompt: 'denied', default: 'denied', denied: 'blocked' } as const;

/** Some browsers can't query a permission. Then it's requested when it's needed. */
const query = async (name: string): Promise<PermissionStatus> => {
  try {
    return named[(await navigator.permissions.query({ name: name as PermissionName })).state];
  } catch {
    return 'denied';
  }
};

/** Not one of the other errors: a camera may be missing or in use, and a position unknown. */
const isRefusal = (error: { name?: string; code?: number }) => error.name === 'NotAllowedError' || error.code === 1;

/**
 * Requests a permission by using the feature: browsers have no other way. Some go on answering that it has to be
 * requested, although it was given for as long as the page is open.
 */
const byUse = (name: string, open: () => Promise<unknown>): Source => {
  let hasWorked = false;
  const check = async () => {
    const status = await query(name);
    return status === 'denied' && hasWorked ? 'granted' : status;
  };
  return {
    check,
    async request() {
      hasWorked = await open().then(
        () => true,
        (error) => !isRefusal(error),
      );
      return hasWorked ? 'granted' : query(name);
    },
  };
};

const location = byUse(
  'geolocation',
  () => new Promise((resolve, reject) => navigator.geolocation.getCurrentPosition(resolve, reject)),
);

/** Only Safari has a permission for it. */
const askForMotion = async (): Promise<PermissionStatus> => {
  if (typeof DeviceMotionEvent === 'undefined') return 'unavailable';
  const { requestPermission } = DeviceMotionEvent as { requestPermission?: () => Promise<PermissionState> };
  return requestPermission ? named[await requestPermission()] : 'granted';
};

const given: Source = { check: async () => 'granted', request: async () => 'granted' };

const sources: Record<Permission, Source> = {
  location,
  // Only while the page is open.
  backgroundLocation: location,
  camera: byUse('camera', async () => {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true });
    for (const track of stream.getTracks()) track.stop();
  }),
  // No permission needed: the person picks each file in the browser's file dialog.
  photoLibrary: given,
  notifications: {
    check: async () => (typeof Notification === 'undefined' ? 'unavailable' : named[Notification.permission]),
    request: async () =>
      typeof Notification === 'undefined' ? 'unavailable' : named[await Notification.requestPermission()],
  },
  exactAlarms: given,
  motion: { check: askForMotion, request: askForMotion },
};

export const permissions: Permissions = {
  check: (permission) => sources[permission].check(),
  request: (permission) => sources[permission].request(),
  locationAccuracy: async () => undefined,
};
