/*
 * Checks that `PhotoScreen` withholds the gallery button while its `guide` has `loader` set. The
 * page is drawn once for each state, and the output is searched for the button's label.
 */
import type { PropsWithChildren } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { PhotoScreen } from './PhotoScreen';

// The mock renders just the children, so the overlay with the button is drawn without a camera.
vi.mock('@/_shared/kuv-ui/components/camera/SharedCameraScreen', () => ({
  SharedCameraScreen: ({ children }: PropsWithChildren) => children,
}));

test('no other photo can be chosen while one is being recognised', () => {
  const offersPhotosWhile = (loader: boolean) =>
    drawOnce(
      createKuvStore(),
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <PhotoScreen title="Label" guide={{ overlayType: 'LABEL_SCAN', loader }} origin={{}} onPhoto={() => {}} />
      </SafeAreaInsetsContext>,
    ).includes('aria-label="Gallery"');
  expect([false, true].map(offersPhotosWhile)).toEqual([true, false]);
});
