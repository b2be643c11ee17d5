import { useEffect } from 'react';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { momentText } from '@/app/core/dates';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import { PAGE_SIZE } from '../history/model/reportFacts';
import { robotSlice } from '../state/robotSlice';

const { actions, selectors } = robotSlice;

/** The last cleaning, with a link to the history. */
export function LastCleaning({ macAddress }: { macAddress: string }) {
  const dispatch = useAppDispatch();
  const today = useToday();
  const last = useAppSelector((state) => selectors.getHistoryOf(state, macAddress)?.reports[0]);
  useEffect(() => void dispatch(actions.getHistoricalCleaningReports({ limit: PAGE_SIZE })), [dispatch, macAddress]);
  return (
    <List.Item>
      <Item.Semantic
        title={translate('RVC.HISTORY.TITLE')}
        description={last && translate('RVC.HISTORY.LAST', { time: momentText(last.startedAt, today) })}
        leadingIcon={{ iconMonochromeName: 'icon.cross.time' }}
        interactionType="navigation"
        onPress={() => NavigationService.navigate('CleaningHistoryView')}
        testID="cleaning-history"
      />
    </List.Item>
  );
}
