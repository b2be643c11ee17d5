import { Box } from '@/_shared/design-system/components/Box';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { CheckShoppingListIcon, RefreshIconShoppingListItems } from '@/generated/icons/signs';
import type { ListAction } from '../model/ListAction';

interface SelectionBarProps {
  count: number;
  /** The action that all selected lists allow, in addition to deleting them. */
  turn?: 'COMPLETE' | 'REPEAT';
  onAction: (action: ListAction) => void;
  onLeave: () => void;
}

/** Replaces the search field while lists are selected. */
export const SelectionBar = ({ count, turn, onAction, onLeave }: SelectionBarProps) => (
  <Box flexDirection="row" alignItems="center" gap={8} minHeight={50}>
    <IconButton
      iconMonochromeName="icon.common.arrow-back"
      accessibilityLabel={translate('GLOBALS.GENERAL.CANCEL')}
      onPress={onLeave}
    />
    <Box flex={1} aria-live="polite">
      <Typography variant="title_xs">{translate('IH.COILS_STATUS.SELECTED', { count })}</Typography>
    </Box>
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
