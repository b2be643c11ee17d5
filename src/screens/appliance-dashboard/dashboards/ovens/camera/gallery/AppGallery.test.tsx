/*
 * Draws the gallery once from a prepared store and looks for the message about films that couldn't
 * be loaded. It should appear when there are no films at all, but not when earlier ones are still
 * there to show.
 */
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { appGallerySlice } from '@/screens/content/gallery/state/appGallerySlice';
import { ovenCameraSlice } from '../state/ovenCameraSlice';
import { AppGallery } from './AppGallery';

// They can only be drawn in a browser.
vi.mock('./SpecialFeatureTutorials', () => ({ SpecialFeatureTutorials: () => null }));

const { storePhotoInAppGallery, storeCewTimelapses } = appGallerySlice.actions;
const oven = { macAddress: 'a', applianceTypeName: 'OV', attributes: { cewMacAddress: 'a' } } as const;
const taken = { id: '1', timestamp: '2026-05-01T10:00:00Z' };
const film = { ...taken, thumbnail_src: '', video_src: '', time: '', duration: 1 };

test.each([
  [0, true],
  [1, false],
])('films that can’t be read again are missed if there are %i: %s', (count, areMissed) => {
  const store = createKuvStore();
  // Only names and slices are registered, so the state below is exactly what the dispatched
  // actions make it.
  store.register(subsystems.map(({ name, slices }) => ({ name, slices })));
  store.register([{ name: 'test', slices: [appGallerySlice, ovenCameraSlice] }]);
  store.dispatch(appliancesSlice.actions.storeAppliances([oven]));
  store.dispatch(appliancesSlice.actions.setActiveApplianceId('a'));
  // The photo keeps the page from being empty, so the message has to come from the notice above
  // the days.
  store.dispatch(storePhotoInAppGallery({ ...taken, cewMacAddress: 'a', path: 'a.jpg' }));
  // A count of 0 stores an empty list and a count of 1 stores the film.
  store.dispatch(storeCewTimelapses([film].slice(0, count)));
  store.dispatch(ovenCameraSlice.actions.setTimelapsesFailed(true));
  const page = drawOnce(
    store,
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <AppGallery />
    </SafeAreaInsetsContext>,
  );
  expect(page.includes('Films failed')).toBe(areMissed);
});
