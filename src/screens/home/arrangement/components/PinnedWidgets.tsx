/*
 * Lays out widget tiles in a wrapping row where they share the width equally. With large text each
 * needs at least 40%, so a third would make 120% and moves to the next line.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { useIsLargeText } from '@/_shared/design-system/components/useIsLargeText';
import type { HubWidget } from '@/services/model/records/HubWidget';
import { WidgetItem } from './WidgetItem';

export function PinnedWidgets({ widgets }: { widgets: readonly HubWidget[] }) {
  // Two in a row instead of four.
  const minWidth = useIsLargeText() ? '40%' : undefined;
  return (
    <Box flexDirection="row" flexWrap="wrap" gap={8}>
      {widgets.map((widget) => (
        <Box key={widget.name} flex={1} minWidth={minWidth}>
          <WidgetItem widget={widget} />
        </Box>
      ))}
    </Box>
  );
}
