/*
 * Renders the doneness slider once to text and checks that a warning accompanies the choice of a
 * rare steak.
 */
import type { ComponentProps } from 'react';
import { expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { DonenessSlider } from './DonenessSlider';

// The slider can only be drawn in a browser.
vi.mock('@/_shared/design-system/components/sliders/SliderHorizontal', () => ({ SliderHorizontal: () => null }));

test('whoever chooses how pink a steak is reads for whom it isn’t', () => {
  // Holds just the props that this case needs, hence the cast below. The chosen level is also the
  // one level offered.
  const asked = { chosen: { subCategory: 'BEEF_FILLET', cookingLevel: 'RARE' }, entry: { cookingLevels: ['RARE'] } };
  const props = asked as unknown as ComponentProps<typeof DonenessSlider>;
  const page = drawOnce(createKuvStore(), <DonenessSlider {...props} />);
  expect(page).toContain('Pink warning');
});
