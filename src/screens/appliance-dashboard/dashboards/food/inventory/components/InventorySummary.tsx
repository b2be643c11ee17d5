/*
 * Counts the listed items and those to be used up by today's date, and puts an optional link
 * beside the text.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton, type LinkButtonProps } from '@/_shared/design-system/components/button/LinkButton';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import type { ListedItem } from '../../model/arrangeItems';
import { isToBeUsedUp } from '../../model/expiry';

/** The line above the list: "18 items, 4 to check". */
export function InventorySummary({ items, link }: { items: readonly ListedItem[]; link?: LinkButtonProps }) {
  const today = useToday();
  const due = items.filter((listed) => isToBeUsedUp(listed, today));
  // The total is translated first and then set into the longer text: 18 items with 4 due give "18
  // items" as `all` and 4 as `count`. With none due, `all` stands alone.
  const all = translate('REF.INVENTORY.ITEM_COUNT', { count: items.length });
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap={8} paddingHorizontal={4}>
      <Typography variant="body_sm_regular" testID="inventory-summary">
        {due.length > 0 ? translate('REF.INVENTORY.TO_USE_UP', { all, count: due.length }) : all}
      </Typography>
      {link && <LinkButton {...link} />}
    </Box>
  );
}
