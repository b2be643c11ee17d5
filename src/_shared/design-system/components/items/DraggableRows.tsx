/*
 * Keeps the order as a list of titles and places the rows by shared values from `useRowDrag`.
 * `change` serves both the drag and the single steps from a row's handle: it stores the new order
 * and passes the matching records to the parent. As the rows are absolutely positioned, they give
 * their container no height, so it's computed here for the scroll view.
 */
import { useState } from 'react';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { topOfRow } from '../../model/rowPlaces';
import { useDesignSystem } from '../DesignSystemProvider';
import { GestureArea } from '../sliders/GestureArea';
import { DraggableRow } from './DraggableRow';
import { ItemDraggable, type DraggableRecord } from './ItemDraggable';
import { useRowDrag } from './useRowDrag';

export interface ListDraggableProps {
  data: readonly DraggableRecord[];
  /** Called with the records in their new order. */
  onReorder?: (data: readonly DraggableRecord[]) => void;
}

/** Rows that the person can sort by dragging. */
export function DraggableRows({ data, onReorder }: ListDraggableProps) {
  const { kuv_comp_listDraggable_gap: gap } = useDesignSystem().componentTkn.list;
  // Of two records with the same title only one row remains: it stands at the first one's position
  // but shows the last one's data.
  const rows = new Map(data.map((record) => [record.title, record]));
  const titles = [...rows.keys()];

  // The order is local state. It's reset when the parent passes other rows, or the same ones in another order.
  const given = titles.join('\n');
  const [lastGiven, setLastGiven] = useState(given);
  const [order, setOrder] = useState<readonly string[]>(titles);
  // Setting state while rendering makes React render again before it shows the old order.
  // `lastGiven` must be set too, or this would repeat endlessly. As only titles are compared, a
  // changed description appears without resetting the order.
  if (lastGiven !== given) {
    setLastGiven(given);
    setOrder(titles);
  }

  const change = (changed: readonly string[]) => {
    setOrder(changed);
    // A title that has no record adds nothing, as `flatMap` drops the empty array.
    onReorder?.(changed.flatMap((title) => rows.get(title) ?? []));
  };
  const { gesture, scroll, viewport, activeKey, pickUp, ...drag } = useRowDrag(order, gap, change);
  const move = (title: string, places: 1 | -1) => {
    const from = order.indexOf(title);
    // Stays within the list: in A, B, C, moving C down gives index 2 again, so the parent isn't
    // called. Moving A down takes it out and inserts it at index 1, giving B, A, C.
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
