import type { ReactNode } from 'react';
import { createPortal } from 'react-dom';
import { useIsRightToLeft } from '@/_shared/design-system/components/useIsRightToLeft';

/** Appended to the page's body, so that it's also above open sheets and dialogs, which are there too. */
export function NoticeLayer({ children }: { children: ReactNode }) {
  const dir = useIsRightToLeft() ? 'rtl' : 'ltr';
  return createPortal(
    <div dir={dir} style={{ position: 'fixed', inset: 0, zIndex: 10_000, pointerEvents: 'none', display: 'flex' }}>
      {children}
    </div>,
    document.body,
  );
}
