/*
 * Checks that the home banner shows the same words whether its title is a text key or plain text.
 * Both forms go through a real store with the banner slice registered.
 */
import { expect, test } from 'vitest';
import { addTexts } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { newFeaturesBannersSlice } from '../state/newFeaturesBannersSlice';
import { HomeFeatureBanner } from './NewFeatureBanner';

test('a banner’s title may be a text key, or stand as it is', () => {
  // The text has to be known before drawing, or the key couldn't be resolved.
  addTexts({ 'FEATURES.NEW_OVEN': 'New: ovens that bake by themselves' });
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [newFeaturesBannersSlice] }]);
  const { storeNewFeaturesBanners } = newFeaturesBannersSlice.actions;
  for (const title of ['FEATURES.NEW_OVEN', 'New: ovens that bake by themselves']) {
    // Each pass replaces the stored banners, so only the title under test can be drawn.
    store.dispatch(storeNewFeaturesBanners([{ id: title, pageContent: 'HOMEPAGE', title }]));
    expect(drawOnce(store, <HomeFeatureBanner />)).toContain('New: ovens that bake by themselves');
  }
});
