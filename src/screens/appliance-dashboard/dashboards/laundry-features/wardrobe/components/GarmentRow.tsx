/*
 * Shows a garment as a pressable row with its picture, name, tags and care symbols. The symbols
 * pass through knownSymbols, which leaves at most one for each group, so every name has an icon
 * and can serve as a key.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { ItemFrame } from '@/_shared/design-system/components/items/ItemFrame';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import type { GarmentLabel } from '@/services/model/records/garmentRecords';
import { knownSymbols } from '../model/careSymbols';
import { garmentPicture } from '../model/garmentKinds';
import { symbolIcons } from './symbolIcons';

/**
 * Icons appear in the order of the groups, not of the stored list: NO_IRON, WASH_40 is drawn as
 * WASH_40, NO_IRON. An unknown kind gets the picture of 'TOP'.
 */
export const GarmentRow = ({ garment, onPress }: { garment: GarmentLabel; onPress: () => void }) => (
  <ItemFrame onPress={onPress} testID="garment">
    <Picture source={garmentPicture(garment.kind)} width={74} height={74} borderRadius={12} />
    <Box flex={1} gap={6}>
      <ItemCore title={garment.name} description={garment.tags?.join(' · ')} />
      <Box flexDirection="row" gap={6}>
        {knownSymbols(garment.symbols).map((symbol) => (
          <IconMonochrome key={symbol} name={symbolIcons[symbol]} size="sm" />
        ))}
      </Box>
    </Box>
    <IconMonochrome name="icon.common.chevron-right" size="sm" />
  </ItemFrame>
);
