/*
 * Shows a tutorial of two pages, whose visibility starts from the store and then belongs to the
 * component.
 */
import { useState } from 'react';
import { Tutorial } from '@/_shared/blocks/tutorial/Tutorial';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useTurn } from '@/notifications/useTurn';
import { mayShowTutorials } from '@/screens/content/tutorials/state/mayShowTutorials';

/**
 * The place in this list numbers the texts: GROCERIES goes with `TUTORIAL.1` and SUCCESS with
 * `TUTORIAL.2`.
 */
const pictures = ['GROCERIES', 'SUCCESS'] as const;

/** Explains how shopping lists and inventory work together. */
export function ShoppingListsTutorial({ onEnd }: { onEnd: () => void }) {
  // Only the first render's value counts, so later changes in the store don't alter this state.
  const [isVisible, setIsVisible] = useState(useAppSelector(mayShowTutorials));
  const [page, setPage] = useState(0);
  const items = pictures.map((illustrationName, place) => ({
    illustrationName,
    title: translate(`REF.SHOPPING_LIST.TUTORIAL.${place + 1}.TITLE`),
    description: translate(`REF.SHOPPING_LIST.TUTORIAL.${place + 1}.DESCRIPTION`),
  }));
  return (
    <Tutorial
      isVisible={useTurn(isVisible)}
      setIsVisible={setIsVisible}
      items={items}
      selectedIndex={page}
      setSelectedIndex={setPage}
      completeTutorial={onEnd}
    />
  );
}
