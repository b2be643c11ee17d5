/*
 * Lists garments with a stepper for each count, for both the scale and its search. A changed count
 * goes straight to scaleSlice and returns through the caller's data, so no row keeps a count of
 * its own.
 */
import { memo } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { Item } from '@/_shared/design-system/components/items/Item';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { Garment } from '../model/Garment';
import { massText } from '../model/mass';
import { scaleSlice } from '../state/scaleSlice';
import { useMaxCapacityVirtualScale } from './useMaxCapacityVirtualScale';

/**
 * Memoized so that a changed count needn't redraw the other rows. This works as long as the
 * unchanged garments keep their identity in the store.
 */
const GarmentRow = memo(function GarmentRow({ garment, unit }: { garment: Garment; unit: string }) {
  const dispatch = useAppDispatch();
  return (
    <Item.Stepper
      title={garment.name}
      description={translate('HUBS.VIRTUAL_SCALE.EACH', { weight: massText(garment.weight, unit) })}
      value={garment.quantity}
      onChange={(quantity) => dispatch(scaleSlice.actions.updateGarmentVirtualScale({ ...garment, quantity }))}
    />
  );
});

const Gap = () => <Box height={8} />;

type GarmentListProps = Pick<
  FlatListProps<Garment>,
  'data' | 'onScroll' | 'ListHeaderComponent' | 'ListEmptyComponent'
>;

/**
 * The caller's props are spread first, so they can't replace the row or the separator. Taps are
 * handled while the keyboard is open, so a stepper works at the first touch during a search.
 */
export function GarmentList(list: GarmentListProps) {
  const { unitSymbol } = useMaxCapacityVirtualScale();
  return (
    <FlatList
      {...list}
      renderItem={({ item }) => <GarmentRow garment={item} unit={unitSymbol} />}
      ItemSeparatorComponent={Gap}
      scrollEventThrottle={16}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    />
  );
}
