/*
 * Puts a Walkthrough into an overlay window and keeps just the index of the current slide. The
 * skip link, the last button, the window's own closing and going back from the first slide all
 * call onCloseTutorial. The slides don't hide themselves, so the owner must stop rendering them
 * then.
 */
import { useState } from 'react';
import type { WalkthroughStep } from '@/_shared/blocks/tutorial/model/TutorialPage';
import { Walkthrough } from '@/_shared/blocks/tutorial/Walkthrough';
import { OverlayWindow } from '@/_shared/design-system/components/overlay/OverlayWindow';
import { translate } from '@/app/core/translate';

interface CommonTutorialSlidesProps {
  slides: readonly WalkthroughStep[];
  hasFullSizeImages: boolean;
  onCloseTutorial: () => void;
}

/** Slides over the whole window. Going back from the first closes them, as going on from the last does. */
export function CommonTutorialSlides({ slides, hasFullSizeImages, onCloseTutorial }: CommonTutorialSlidesProps) {
  // The index lives as long as the component is mounted, so slides that are opened again start at
  // the first.
  const [index, setIndex] = useState(0);
  // The picture's share comes to 0.54 with full-size images and to 0.45 without.
  return (
    <OverlayWindow onClose={onCloseTutorial} accessibilityLabel={translate(slides[0]?.title ?? '')}>
      <Walkthrough
        items={slides}
        selectedIndex={index}
        setSelectedIndex={setIndex}
        pictureShare={0.9 * (hasFullSizeImages ? 0.6 : 0.5)}
        onBack={index > 0 ? () => setIndex(index - 1) : onCloseTutorial}
        onPressSkipLink={onCloseTutorial}
        lastStepButtonText={translate('GLOBALS.GENERAL.GOT_IT')}
        lastStepButtonOnPress={onCloseTutorial}
      />
    </OverlayWindow>
  );
}
