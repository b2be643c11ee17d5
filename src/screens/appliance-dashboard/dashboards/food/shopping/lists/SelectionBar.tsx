/*
 * Shows how many lists are selected, next to buttons for leaving the selection, for the optional
 * turn and for deleting. It keeps no state: count and turn come in as props, and a press is only
 * reported through onAction or onLeave, so the parent has to carry it out. Without a turn,
 * deleting is the only action left.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { Typography } from '@/_shared/design-system/components/Typography';
import { SpokenChange } from '@/app/core/Spoken';
import { translate } from '@/app/core/translate';
import { CheckShoppingListIcon, RefreshIconShoppingListItems } from '@/generated/icons/signs';
import type { ListAction } from '../model/ListAction';

interface SelectionBarProps {
  count: number;
  /** The action that all selected lists allow, in addition to deleting them. */
  turn?: 'COMPLETE' | 'REPEAT';
  /**
   * Gets either the value of turn or 'DELETE'. The bar neither asks for confirmation nor leaves
   * the selection afterwards.
   */
  onAction: (action: ListAction) => void;
  onLeave: () => void;
}

/** Replaces the search field while lists are selected. */
export function SelectionBar({ count, turn, onAction, onLeave }: SelectionBarProps) {
  // The same text is shown and handed to SpokenChange, so both follow the count together.
  const selected = translate('IH.COILS_STATUS.SELECTED', { count });
  return (
    <Box flexDirection="row" alignItems="center" gap={8} minHeight={50}>
      <IconButton
        iconMonochromeName="icon.common.arrow-back"
        accessibilityLabel={translate('GLOBALS.GENERAL.CANCEL')}
        onPress={onLeave}
      />
      <SpokenChange text={selected} style={{ flex: 1 }}>
        <Typography variant="title_xs">{selected}</Typography>
      </SpokenChange>
      {turn && (
        <IconButton
          variant="secondary"
          iconMonochromeName={turn === 'REPEAT' ? RefreshIconShoppingListItems : CheckShoppingListIcon}
          accessibilityLabel={translate(`REF.SHOPPING_LIST.QUESTION.${turn}.CONFIRM`)}
          onPress={() => onAction(turn)}
        />
      )}
      <IconButton
        variant="dangerPrimary"
        iconMonochromeName="icon.cross.delete"
        accessibilityLabel={translate('REF.SHOPPING_LIST.QUESTION.DELETE.CONFIRM')}
        onPress={() => onAction('DELETE')}
      />
    </Box>
  );
}
