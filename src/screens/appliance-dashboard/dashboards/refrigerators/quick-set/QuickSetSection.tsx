/*
 * Connects the dashboard card to the drawer, with one `useQuickSet` shared by both, so a choice
 * confirmed in the drawer updates the title on the card.
 */
import { useCallback, useState } from 'react';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import type { QuickSetProps } from './QuickSet';
import { QuicksetTab } from './QuicksetTab';
import { useQuickSet } from './useQuickSet';

const Modal = lazyPart<QuickSetProps>('QuickSet', async () => (await import('./QuickSet')).QuickSet);

/** The dashboard's quick set card, and the drawer that it opens. */
export function QuickSetSection({ macAddress }: { macAddress: string }) {
  const quickSet = useQuickSet(macAddress);
  // Undefined until the first press, so the lazy drawer isn't rendered before. Closing sets false,
  // which keeps it mounted.
  const [isVisible, setIsVisible] = useState<boolean>();
  const show = useCallback(() => setIsVisible(true), []);
  return (
    <>
      <QuicksetTab lastQuickSetTitle={quickSet.lastQuickSetTitle} ctaShowModalQuickSet={show} />
      {isVisible !== undefined && (
        <Modal quickSet={quickSet} isVisible={isVisible} onClose={() => setIsVisible(false)} />
      )}
    </>
  );
}
