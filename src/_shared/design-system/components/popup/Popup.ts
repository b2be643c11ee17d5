/*
 * Offers the two dialogs, `Standard` and `Tutorial`, as one object. Each gets its content through
 * its own dynamic import, so importing `Popup` doesn't statically pull in either content.
 */
import type { PopupStandardProps } from '../../model/PopupStandardProps';
import type { PopupTutorialProps } from '../../model/PopupTutorialProps';
import { lazyOverlay } from '../overlay/lazyOverlay';

const PopupStandard = lazyOverlay<PopupStandardProps>(
  'PopupStandard',
  async () => (await import('./PopupStandardContent')).PopupStandardContent,
);
const PopupTutorial = lazyOverlay<PopupTutorialProps>(
  'PopupTutorial',
  async () => (await import('./PopupTutorialContent')).PopupTutorialContent,
);

export const Popup = { Standard: PopupStandard, Tutorial: PopupTutorial };
