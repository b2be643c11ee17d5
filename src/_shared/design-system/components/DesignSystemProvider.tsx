import { createContext, use, type ReactNode } from 'react';
import { addPageStyles } from '../fonts/addPageStyles';
import { createDesignTokens } from '../model/tokens/createDesignTokens';

addPageStyles();

/** The app has no dark mode. */
const lightTokens = createDesignTokens('light');

export const DesignSystemContext = createContext(lightTokens);

export function DesignSystemProvider({ children }: { children: ReactNode }) {
  return <DesignSystemContext value={lightTokens}>{children}</DesignSystemContext>;
}

/** The design tokens in their three layers. */
export const useDesignSystem = () => use(DesignSystemContext);
