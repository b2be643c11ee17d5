/*
 * Draws a pressable tile with the widget's sign, its title in up to two lines and, if there is
 * one, a short note in the corner. `useHubWidget` supplies the title, the press handler and the
 * state from which `widgetNote` makes the note.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { HubWidget } from '@/services/model/records/HubWidget';
import { WIDGET_HEIGHT } from '../../components/WidgetPlaceholders';
import { useHubWidget } from './useHubWidget';
import { WidgetIcon } from './WidgetIcon';
import { widgetNote } from './widgetNote';

/** A widget's tile. Four of them share a row. */
export function WidgetItem({ widget }: { widget: HubWidget }) {
  // Whatever the hook returns besides these two goes to `widgetNote` unseen.
  const { title, open, ...state } = useHubWidget(widget);
  // An empty note leaves out the badge and its part of the label. The badge is positioned
  // absolutely, so it doesn't shift the sign or title.
  const note = widgetNote(state);
  return (
    <CardFrame
      onPress={open}
      accessibilityLabel={note ? `${title}, ${note}` : title}
      testID={`widget-${widget.name}`}
      minHeight={WIDGET_HEIGHT}
      flexGrow={1}
      alignItems="center"
      gap={4}
      paddingTop={12}
      paddingHorizontal={2}
      borderRadiusKey="kuv_sem_border_radius_lg"
    >
      <WidgetIcon name={widget.name} />
      <Box flexGrow={1} alignSelf="stretch" justifyContent="center" paddingBottom={4}>
        <Typography variant="body_sm_bold" textAlign="center" numberOfLines={2}>
          {title}
        </Typography>
      </Box>
      {note && (
        <Box
          position="absolute"
          top={4}
          right={4}
          paddingHorizontal={6}
          borderRadius={10}
          backgroundColorKey="kuv_sem_color_indicator_tertiary"
        >
          <Typography variant="body_xs_bold">{note}</Typography>
        </Box>
      )}
    </CardFrame>
  );
}
