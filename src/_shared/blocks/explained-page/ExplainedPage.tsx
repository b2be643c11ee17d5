import { useState, type ReactNode } from 'react';
import { PageFrame, type PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { translate } from '@/app/core/translate';

interface ExplainedPageProps extends Omit<PageFrameProps, 'action'> {
  /** Without it there is no help button. */
  information: { title: string; description?: string; children?: ReactNode } | undefined;
}

/** A page with a help button that opens an explanation, also while the page is loading or has failed. */
export function ExplainedPage({ information, ...page }: ExplainedPageProps) {
  const [isExplaining, setIsExplaining] = useState(false);
  const action = {
    iconMonochromeName: 'icon.cross.help',
    accessibilityLabel: translate('DS.GENERAL.MORE_INFO'),
    onPress: () => setIsExplaining(true),
  } as const;
  return (
    <>
      <PageFrame {...page} action={information && action} />
      <BottomSheet.Standard {...information} isVisible={isExplaining} onClose={() => setIsExplaining(false)} />
    </>
  );
}
