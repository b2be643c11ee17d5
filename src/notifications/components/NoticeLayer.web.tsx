import type { ReactNode } from 'react';
import { createPortal } from 'react-dom';

/** Above open sheets and dialogs too, which stand at the end of the page themselves. */
export const NoticeLayer = ({ children }: { children: ReactNode }) =>
  createPortal(
    <div style={{ position: 'fixed', inset: 0, zIndex: 10_000, pointerEvents: 'none', display: 'flex' }}>
      {children}
    </div>,
    document.body,
  );
