import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyTheme';
import { translate } from '@/app/core/translate';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { getVirtualWineTypeColor } from '../../model/wineColors';
import { shelvesOf } from '../model/rack';
import { openWine } from '../openWine';

const ROOM = 24;
const WOOD = '#A9744F';
const CELLAR = '#4A3228';

/** A bottle in the rack, seen from its bottom. */
const BottleEnd = ({ wine }: { wine: WineBottle }) => (
  <CustomPressable
    accessibilityRole="button"
    accessibilityLabel={wine.name}
    onPress={() => openWine(wine)}
    style={[styles.bottle, { backgroundColor: getVirtualWineTypeColor(wine.type) }]}
  >
    <View style={styles.foot} />
  </CustomPressable>
);

/** The bottles on their shelves, in the colours of their wines. */
export const VirtualRack = ({ wines }: { wines: readonly WineBottle[] }) => (
  <View style={styles.rack} testID="virtual-rack">
    {shelvesOf(wines, ROOM).map(({ title, bottles, hidden }) => (
      <View key={title}>
        <Typography variant="body_sm_regular" color={colors.solidWhite}>
          {translate(title)}
        </Typography>
        <View style={styles.shelf}>
          {bottles.map(({ key, wine }) => (
            <BottleEnd key={key} wine={wine} />
          ))}
          {hidden > 0 && (
            <Typography variant="body_sm_bold" color={colors.solidWhite}>
              {`+${hidden}`}
            </Typography>
          )}
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  rack: { gap: 12, padding: 16, borderWidth: 8, borderRadius: 16, borderColor: WOOD, backgroundColor: CELLAR },
  shelf: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
    paddingVertical: 4,
    borderBottomWidth: 6,
    borderColor: WOOD,
  },
  bottle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderWidth: 2,
    borderRadius: 16,
    borderColor: 'rgba(0, 0, 0, 0.35)',
  },
  foot: { width: 14, height: 14, borderRadius: 7, backgroundColor: 'rgba(0, 0, 0, 0.25)' },
});
