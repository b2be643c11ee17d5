/*
 * Stacks up to three buttons below optional contents: secondary, primary, ghost. Only the primary
 * one is a SettledButton, whose press waits for a turning wheel; the others go straight to
 * ActionButton.
 */
import type { ReactNode } from 'react';
import type { ButtonRecord } from '../../model/ButtonRecord';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { ActionButton } from './ActionButton';
import { SettledButton } from './SettledButton';

export interface ButtonGroupProps {
  buttonPrimary?: ButtonRecord;
  buttonSecondary?: ButtonRecord;
  buttonGhost?: ButtonRecord;
  padding?: number;
  /** Further contents, above the buttons. */
  children?: ReactNode;
}

/** The buttons of a dialog or page, always in the same order. */
export function ButtonGroup({ buttonPrimary, buttonSecondary, buttonGhost, padding, children }: ButtonGroupProps) {
  const { buttonGroup } = useDesignSystem().componentTkn;
  // A ghost button can't take on another look: 'primaryNeutral' or no variant becomes 'ghost', and
  // only 'dangerGhost' is kept.
  const ghost = buttonGhost?.variant === 'dangerGhost' ? 'dangerGhost' : 'ghost';
  // Size and width follow the spread records, so a record can't override them.
  return (
    <Box padding={padding} gap={buttonGroup.kuv_comp_buttonGroup_gap}>
      {children}
      {buttonSecondary && (
        <ActionButton {...buttonSecondary} variant={buttonSecondary.variant ?? 'secondary'} size="md" isFullWidth />
      )}
      {buttonPrimary && <SettledButton {...buttonPrimary} size="md" isFullWidth />}
      {buttonGhost && <ActionButton {...buttonGhost} size="md" isFullWidth variant={ghost} />}
    </Box>
  );
}

ButtonGroup.displayName = 'ButtonGroup';
