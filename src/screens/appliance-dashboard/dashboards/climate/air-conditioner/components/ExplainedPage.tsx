/*
 * Wraps a page frame and adds a help button that opens a bottom sheet with the given explanation.
 * The open state lives here, so callers pass the text and the usual page props and nothing else.
 */
import { useState, type ReactNode } from 'react';
import { PageFrame, type PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { translate } from '@/app/core/translate';

interface ExplainedPageProps extends PageFrameProps {
  information: { title: string; description?: string; children?: ReactNode };
}

/** A page whose question mark opens an explanation, whatever state the page is in. */
export function ExplainedPage({ information, ...page }: ExplainedPageProps) {
  const [isExplaining, setIsExplaining] = useState(false);
  // Handed to the frame after the spread page props, so it replaces an action that a caller
  // passes.
  const action = {
    iconMonochromeName: 'icon.cross.help',
    accessibilityLabel: translate('DS.GENERAL.MORE_INFO'),
    onPress: () => setIsExplaining(true),
  } as const;
  return (
    <>
      <PageFrame {...page} action={action} />
      <BottomSheet.Standard {...information} isVisible={isExplaining} onClose={() => setIsExplaining(false)} />
    </>
  );
}
