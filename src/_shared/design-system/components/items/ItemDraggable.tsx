import { useRef, type ComponentRef } from 'react';
import { StyleSheet, View, type AccessibilityActionEvent, type ViewProps } from 'react-native';
import { translate } from '@/app/core/translate';
import type { AnyIcon } from '../../model/AnyIcon';
import { shadowStyle } from '../../model/shadowStyle';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from '../icon/IconMonochrome';
import { ItemCore } from '../lists/ItemCore';
import { ItemFrame } from './ItemFrame';

type KeyEvent = Parameters<NonNullable<ViewProps['onKeyDown']>>[0];

/** The data of a row that can be moved. */
export interface DraggableRecord {
  /** Also the React key, so it has to be unique within the list. */
  title: string;
  description?: string;
  leadingIcon?: { iconMonochromeName: AnyIcon };
}

export interface ItemDraggableProps extends DraggableRecord {
  /** Starts dragging the row. */
  onDrag: () => void;
  /** While it's being dragged. */
  isActive?: boolean;
  /** Moves the row by one position, for keyboards and screen readers. */
  onMove?: (places: 1 | -1) => void;
  /** Its position in the list, starting with 1. */
  place?: number;
  count?: number;
}

const steps: Readonly<Record<string, 1 | -1>> = { ArrowUp: -1, decrement: -1, ArrowDown: 1, increment: 1 };
const actions = [{ name: 'increment' }, { name: 'decrement' }];

/** A row that can be dragged by its handle. */
export function ItemDraggable(props: ItemDraggableProps) {
  const { title, description, leadingIcon, onDrag, isActive = false, onMove, place, count } = props;
  const { colors } = useDesignSystem().semanticTkn;
  const handle = useRef<ComponentRef<typeof View>>(null);

  const move = (name: string) => {
    const places = steps[name];
    if (!places) return false;
    onMove?.(places);
    // Moving a DOM element makes it lose the focus, so it's restored.
    requestAnimationFrame(() => handle.current?.focus());
    return true;
  };

  return (
    <ItemFrame
      style={
        isActive &&
        shadowStyle({ color: colors.kuv_sem_color_elevation_shadowHigh, y: 4, opacity: 0.2, radius: 12, elevation: 8 })
      }
    >
      {leadingIcon && <IconMonochrome name={leadingIcon.iconMonochromeName} size="sm" />}
      <ItemCore title={title} description={description} />
      <View
        ref={handle}
        accessible
        accessibilityRole="button"
        accessibilityLabel={translate('DS.ACCESSIBILITY.MOVE_ROW', { name: title, place, count })}
        tabIndex={0}
        // Phones have touch events, browsers also mouse events.
        onTouchStart={onDrag}
        onPointerDown={onDrag}
        onKeyDown={(event: KeyEvent) => {
          if (move(event.nativeEvent.key)) event.preventDefault();
        }}
        accessibilityActions={actions}
        onAccessibilityAction={({ nativeEvent }: AccessibilityActionEvent) => move(nativeEvent.actionName)}
        style={styles.handle}
      >
        <IconMonochrome name="icon.common.drag" size="sm" colorKey="kuv_sem_color_onSurface_secondary" />
      </View>
    </ItemFrame>
  );
}

ItemDraggable.displayName = 'Item.Draggable';

const styles = StyleSheet.create({
  handle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    margin: -10,
    // Otherwise the browser would scroll the page while dragging.
    ...({ touchAction: 'none', cursor: 'grab' } as object),
  },
});
