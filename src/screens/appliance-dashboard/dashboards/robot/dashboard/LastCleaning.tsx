/*
 * Draws a list row that opens the cleaning history and, when there is a report, tells when the
 * last cleaning started.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { momentText } from '@/app/core/dates';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import { useCleaningHistory } from '../history/useCleaningHistory';

/** The last cleaning, with a link to the history. */
export function LastCleaning({ macAddress }: { macAddress: string }) {
  const today = useToday();
  // Takes the first report as the latest, so it relies on the history being sorted with the newest
  // first. Without a history or a report this is undefined: the row then has no description but
  // still opens the history.
  const last = useCleaningHistory(macAddress).history?.reports[0]?.startedAt;
  return (
    <List.Item>
      <Item.Semantic
        title={translate('RVC.HISTORY.TITLE')}
        description={last && translate('RVC.HISTORY.LAST', { time: momentText(last, today) })}
        leadingIcon={{ iconMonochromeName: 'icon.cross.time' }}
        interactionType="navigation"
        onPress={() => NavigationService.navigate('CleaningHistoryView')}
        testID="cleaning-history"
      />
    </List.Item>
  );
}
