/*
 * Renders one wine as a row that opens its details when pressed, with controls for the number of
 * bottles and for further actions. Changes go to the store as `addBottle` or `drinkBottle`, and
 * the new quantity returns through the `wine` prop, so no number is kept here.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/_shared/design-system/components/button/Button';
import { QuantitySelector } from '@/_shared/kuv-ui/components/inputs/QuantitySelector';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { addBottle, drinkBottle } from '../../changeWine';
import { WineRow } from '../../components/WineRow';
import { openWine } from '../openWine';

/**
 * The entry is memoized and compares these props by identity. The list should pass the same
 * callbacks on each render, or every entry renders again.
 */
interface WineEntryProps {
  wine: WineBottle;
  /** Called when the number of bottles has changed. */
  onCounted: () => void;
  onMore: (wine: WineBottle) => void;
}

/** A wine in the list, with buttons that change its number of bottles. */
export const WineEntry = memo(function WineEntry({ wine, onCounted, onMore }: WineEntryProps) {
  const dispatch = useAppDispatch();
  // Both changes take a wine, so one function serves plus and minus. `onCounted` follows directly
  // after the dispatch and doesn't wait for a result. Minus is disabled below 1, which keeps the
  // number from becoming negative.
  const count = (change: typeof addBottle) => {
    dispatch(change(wine));
    onCounted();
  };
  return (
    <WineRow wine={wine} onPress={() => openWine(wine)} testID={`wine-${wine.id}`}>
      <View style={styles.controls}>
        <QuantitySelector
          quantity={wine.quantity}
          accessibilityLabel={translate('WC.WINE_LIST.BOTTLES_OF', { name: wine.name })}
          isMinusDisabled={wine.quantity < 1}
          onPressMinus={() => count(drinkBottle)}
          onPressPlus={() => count(addBottle)}
        />
        <Button.Icon
          iconMonochromeName="icon.cross.more"
          accessibilityLabel={translate('WC.WINE_LIST.MORE_OF', { name: wine.name })}
          variant="ghost"
          onPress={() => onMore(wine)}
        />
      </View>
    </WineRow>
  );
});

/**
 * With `box-none`, the strip itself takes no touches: its two controls do, but the space between
 * them doesn't.
 */
const styles = StyleSheet.create({
  controls: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', pointerEvents: 'box-none' },
});
