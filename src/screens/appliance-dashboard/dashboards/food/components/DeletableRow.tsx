/*
 * Wraps a row in a swipeable container whose red trash-can action calls `onDelete`. Nothing here
 * asks for confirmation or removes data, so the caller's handler has to do both if they're needed.
 */
import type { ReactNode } from 'react';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { SwipeableActionButton } from '@/_shared/kuv-ui/components/swipe-row/SwipeableActionButton';
import { translate } from '@/app/core/translate';

const red = { backgroundColor: colors.red };

/** A row of food that is deleted by a swipe. */
export const DeletableRow = ({ onDelete, children }: { onDelete: () => void; children: ReactNode }) => (
  <SwipeableActionButton
    actionText={translate('REF.INVENTORY.DELETE')}
    actionIconName="trash-can"
    rightBtnStyle={red}
    triggerAction={onDelete}
  >
    {children}
  </SwipeableActionButton>
);
