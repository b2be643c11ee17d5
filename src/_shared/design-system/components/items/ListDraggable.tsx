import { View } from 'react-native';
import { useDesignSystem } from '../DesignSystemProvider';
import { lazyPart } from '../lazyPart';
import type { ListDraggableProps } from './DraggableRows';
import { ItemDraggable } from './ItemDraggable';

/** Shows the rows without dragging until the gesture code is loaded. */
function StillRows({ data }: ListDraggableProps) {
  const { list } = useDesignSystem().componentTkn;
  return (
    <View style={{ gap: list.kuv_comp_listDraggable_gap }}>
      {data.map((record, index) => (
        <ItemDraggable key={record.title} {...record} onDrag={() => {}} place={index + 1} count={data.length} />
      ))}
    </View>
  );
}

/**
 * From `./DraggableRows` only a type is imported statically, which is erased. A static import of a
 * value would load the gesture code together with this module.
 */
export const ListDraggable = lazyPart<ListDraggableProps>(
  'List.Draggable',
  async () => (await import('./DraggableRows')).DraggableRows,
  StillRows,
);
