import { createContext, use, type ReactNode } from 'react';
import { addPageStyles } from '../fonts/addPageStyles';
import { createDesignTokens } from '../model/tokens/createDesignTokens';

addPageStyles();

/** The app has no dark mode. */
const lightTokens = createDesignTokens('light');

export const DesignSystemContext = createContext(lightTokens);

/** Whether the device is offline, for messages about a failure. */
export const OfflineContext = createContext(false);

export function DesignSystemProvider({ isOffline = false, children }: { isOffline?: boolean; children: ReactNode }) {
  return (
    <DesignSystemContext value={lightTokens}>
      <OfflineContext value={isOffline}>{children}</OfflineContext>
    </DesignSystemContext>
  );
}

/** The design tokens in their three layers. */
export const useDesignSystem = () => use(DesignSystemContext);
