/*
 * Offers a row that opens explanatory slides and renders nothing for a program that has none.
 * slidesFor picks a builder by program and appliance type, and the component calls it with the
 * configured assets. Whether the slides are open comes either from useEStrovaTutorial or from
 * local state, both in the same shape, so the rendering needn't tell them apart.
 */
import { useState } from 'react';
import { ItemSemantic } from '@/_shared/design-system/components/items/ItemSemantic';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { useAppSelector } from '@/app/core/hooks';
import { isTD } from '@/appliances/model/ApplianceType';
import { configSlice } from '@/services/configuration/state/configSlice';
import type { Cycle } from '../../engine/model/draft/ProgramDraft';
import { detailText } from '../model/detailText';
import { isEStrovaProgram, isPetsProgram } from '../model/programKinds';
import { getEStrovaProTutorialData, getPetTutorialData, hasImagesWithFullSize } from './tutorialSlides';
import { useEStrovaTutorial } from './useEStrovaTutorial';

/**
 * The import is dynamic, so this module can load without the slides' code.
 */
const CommonTutorialSlides = lazyPart(
  'CommonTutorialSlides',
  async () => (await import('./CommonTutorialSlides')).CommonTutorialSlides,
);

/**
 * Returns the builder rather than the slides, as the assets are known only to the caller. An
 * eStrova program has slides on any appliance type, a pets program only on a dryer.
 */
function slidesFor(type: string, programName: string) {
  if (isEStrovaProgram(programName)) return getEStrovaProTutorialData;
  return isTD(type) && isPetsProgram(programName) ? getPetTutorialData : undefined;
}

/** The way to the slides of a program that needs explaining. */
export function ProgramGuide({ cycle: { type, appliance }, programName }: { cycle: Cycle; programName: string }) {
  const assets = useAppSelector(configSlice.selectors.getAssets);
  const eStrova = useEStrovaTutorial();
  const [isOpen, setIsOpen] = useState(false);
  const own = { isShown: isOpen, show: () => setIsOpen(true), hide: () => setIsOpen(false) };
  // Both states are set up on every render, since hooks may not be called conditionally; only the
  // choice between them depends on the program.
  const { isShown, show, hide } = isEStrovaProgram(programName) ? eStrova : own;
  const slides = slidesFor(type, programName)?.(assets);
  // This return must stay below the hooks, whose number and order may not change between renders.
  if (!slides) return null;
  return (
    <>
      <ItemSemantic
        title={detailText('HOW_IT_WORKS')}
        leadingIcon={{ iconMonochromeName: 'icon.cross.info' }}
        interactionType="navigation"
        onPress={show}
        testID="program-guide"
      />
      {isShown && (
        <CommonTutorialSlides
          slides={slides}
          hasFullSizeImages={hasImagesWithFullSize(appliance.seriesVersion, type)}
          onCloseTutorial={hide}
        />
      )}
    </>
  );
}
