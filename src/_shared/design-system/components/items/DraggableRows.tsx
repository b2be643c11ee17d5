import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { topOfRow } from '../../model/rowPlaces';
import { useDesignSystem } from '../DesignSystemProvider';
import { GestureArea } from '../sliders/GestureArea';
import { ItemDraggable, type DraggableRecord } from './ItemDraggable';
import { useRowDrag, type RowDrag } from './useRowDrag';

interface DraggableRowProps {
  rowKey: string;
  gap: number;
  drag: Pick<RowDrag, 'places' | 'heights' | 'held' | 'top'>;
  children: ReactNode;
}

/** Positions a row by the current order, or by the finger while it's being dragged. */
function DraggableRow({ rowKey, gap, drag, children }: DraggableRowProps) {
  const { places, heights, held, top } = drag;
  const place = useAnimatedStyle(() => {
    const { key } = held.get();
    if (key === rowKey) return { zIndex: 1, transform: [{ translateY: top.get() }] };
    const resting = topOfRow(places.get(), heights.get(), gap, rowKey);
    return { zIndex: 0, transform: [{ translateY: key ? withTiming(resting, { duration: 150 }) : resting }] };
  });
  return (
    <Animated.View
      role="listitem"
      style={[styles.row, place]}
      onLayout={(event) => {
        const { height } = event.nativeEvent.layout;
        heights.modify((known) => {
          'worklet';
          return { ...known, [rowKey]: height };
        });
      }}
    >
      {children}
    </Animated.View>
  );
}

export interface ListDraggableProps {
  data: readonly DraggableRecord[];
  /** Called with the records in their new order. */
  onReorder?: (data: readonly DraggableRecord[]) => void;
}

/** Rows that the person can sort by dragging. */
export function DraggableRows({ data, onReorder }: ListDraggableProps) {
  const { kuv_comp_listDraggable_gap: gap } = useDesignSystem().componentTkn.list;
  const rows = new Map(data.map((record) => [record.title, record]));
  const titles = [...rows.keys()];

  // The order is local state. It's reset when the parent passes other rows, or the same ones in another order.
  const given = titles.join('\n');
  const [lastGiven, setLastGiven] = useState(given);
  const [order, setOrder] = useState<readonly string[]>(titles);
  if (lastGiven !== given) {
    setLastGiven(given);
    setOrder(titles);
  }

  const change = (changed: readonly string[]) => {
    setOrder(changed);
    onReorder?.(changed.flatMap((title) => rows.get(title) ?? []));
  };
  const { gesture, scroll, viewport, activeKey, pickUp, ...drag } = useRowDrag(order, gap, change);
  const move = (title: string, places: 1 | -1) => {
    const from = order.indexOf(title);
    const to = Math.max(0, Math.min(from + places, order.length - 1));
    if (from !== to) change(order.toSpliced(from, 1).toSpliced(to, 0, title));
  };

  const { places, heights } = drag;
  const area = useAnimatedStyle(() => ({
    height: topOfRow(places.get(), heights.get(), gap),
    // Invisible until all heights have been measured, since the positions depend on them.
    opacity: places.get().every((key) => key in heights.get()) ? 1 : 0,
  }));

  return (
    <Animated.ScrollView ref={scroll} onLayout={(event) => viewport.set(event.nativeEvent.layout.height)}>
      <GestureArea gesture={gesture} touchAction="pan-y">
        <Animated.View role="list" style={area}>
          {order.map((title, index) => {
            const record = rows.get(title);
            return (
              record && (
                <DraggableRow key={title} rowKey={title} gap={gap} drag={drag}>
                  <ItemDraggable
                    {...record}
                    onDrag={() => pickUp(title)}
                    isActive={activeKey === title}
                    onMove={(by) => move(title, by)}
                    place={index + 1}
                    count={order.length}
                  />
                </DraggableRow>
              )
            );
          })}
        </Animated.View>
      </GestureArea>
    </Animated.ScrollView>
  );
}

const styles = StyleSheet.create({ row: { position: 'absolute', left: 0, right: 0 } });
