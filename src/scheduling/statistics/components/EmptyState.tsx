import { EmptyState as Nothing } from '@/_shared/design-system/components/page/EmptyState';
import { translate } from '@/app/core/translate';
import { useNavigateToProgramList } from '@/screens/appliance-dashboard/frame/useNavigateToProgramList';

/** Where no cycle has left a figure yet: the way to the first one. The description is a text key. */
export function EmptyState({ description = 'STATISTICS.SMART_GRID_CYCLE.EMPTY_DESCRIPTION' }) {
  const { goToProgramList } = useNavigateToProgramList();
  return (
    <Nothing
      illustrationName="NO_DATA"
      title={translate('AC.STATISTICS.EMPTY_STATE_TITLE')}
      description={translate(description)}
      button={{
        label: translate('STATISTICS.START_CYCLE'),
        variant: 'secondary',
        size: 'sm',
        onPress: () => goToProgramList(),
      }}
    />
  );
}
