import { expect, test, vi } from 'vitest';
import { geofencing } from './geofencing.ts';

/** Android without the permission for the location in the background refuses everything about watched places. */
const refuse = vi.hoisted(() => async () => {
  throw new Error('Not authorized to use background location services');
});

vi.mock('expo-task-manager', () => ({ defineTask() {} }));
vi.mock('expo-location', () => ({
  hasStartedGeofencingAsync: refuse,
  startGeofencingAsync: refuse,
  stopGeofencingAsync: refuse,
}));

test('without the permission the watch over places can be ended, and none begins', async () => {
  await expect(geofencing.watch([])).resolves.toBeUndefined();
  await expect(geofencing.watch([{ id: 'market', lat: 45, lng: 9, radius: 100 }])).rejects.toThrow('authorized');
});
