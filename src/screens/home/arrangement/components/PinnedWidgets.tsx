import { Box } from '@/_shared/design-system/components/Box';
import type { HubWidget } from '@/services/model/records/HubWidget';
import { WidgetItem } from './WidgetItem';

export const PinnedWidgets = ({ widgets }: { widgets: readonly HubWidget[] }) => (
  <Box flexDirection="row" gap={8}>
    {widgets.map((widget) => (
      <Box key={widget.name} flex={1}>
        <WidgetItem widget={widget} />
      </Box>
    ))}
  </Box>
);
