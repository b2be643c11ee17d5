/*
 * Draws the wines as a rack with a legend of their colours. `shelvesOf` distributes the bottles
 * over the shelves and limits how many are drawn, and each shelf is then rendered as a title row
 * above its bottle ends. Pressing a bottle opens its wine, while the title and the "+n" at the end
 * of a full shelf both open the wine list narrowed to that shelf. There is no state here: the
 * whole drawing follows from the wines passed in.
 */
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { getVirtualWineTypeColor } from '../../model/wineColors';
import { wineTypes } from '../../model/wineEnums';
import { WineTypesText } from '../../model/wineTexts';
import { shelvesOf } from '../model/rack';
import { openWine } from '../openWine';

/**
 * The most bottles drawn on one shelf. With 30 bottles, 24 are drawn and "+6" stands for the
 * others, while the title still gives all 30.
 */
const ROOM = 24;
/**
 * Colours both the frame of the rack and the board under each shelf, so that they look like one
 * piece.
 */
const WOOD = '#A9744F';
const CELLAR = '#4A3228';

/** A bottle in the rack, seen from its bottom. */
const BottleEnd = ({ wine }: { wine: WineBottle }) => (
  <CustomPressable
    accessibilityLabel={wine.name}
    onPress={() => openWine(wine)}
    style={[styles.bottle, { backgroundColor: getVirtualWineTypeColor(wine.type) }]}
  >
    <View style={styles.foot} />
  </CustomPressable>
);

/**
 * Goes through the types rather than the wines, so that a type appears once however many wines
 * have it, and the order stays the same whatever the order of the wines. Types without a wine are
 * left out.
 */
const Legend = ({ wines }: { wines: readonly WineBottle[] }) => (
  <View style={styles.legend}>
    {wineTypes
      .filter((type) => wines.some((wine) => wine.type === type))
      .map((type) => (
        <View key={type} style={styles.entry}>
          <View style={[styles.dot, { backgroundColor: getVirtualWineTypeColor(type) }]} />
          <Typography variant="body_xs_regular">{translate(WineTypesText[type])}</Typography>
        </View>
      ))}
  </View>
);

/**
 * Expects the text key of the shelf, not its translation. The list finds its wines by comparing
 * this key with that of each wine's position, so a translated title would match nothing.
 */
const openShelf = (shelf: string) => NavigationService.navigate('WineList', { shelf });

/** The bottles on their shelves, in the colours of their wines. Each shelf opens the list of its wines. */
export const VirtualRack = ({ wines }: { wines: readonly WineBottle[] }) => (
  <View style={styles.page}>
    <Legend wines={wines} />
    <View style={styles.rack} testID="virtual-rack">
      {shelvesOf(wines, ROOM).map(({ title, count, bottles, hidden }) => (
        <View key={title}>
          <CustomPressable
            isDisabled={count === 0}
            onPress={() => openShelf(title)}
            style={styles.title}
            testID={`shelf-${title}`}
          >
            <Typography variant="body_sm_bold" color={colors.solidWhite}>
              {translate(title)}
            </Typography>
            {count > 0 && (
              <>
                <Typography variant="body_sm_regular" color={colors.solidWhite}>
                  {translate('WC.GENERAL.BOTTLES', { count })}
                </Typography>
                <IconMonochrome name="icon.common.chevron-right" size="sm" color={colors.solidWhite} />
              </>
            )}
          </CustomPressable>
          <View style={styles.shelf}>
            {bottles.map(({ key, wine }) => (
              <BottleEnd key={key} wine={wine} />
            ))}
            {hidden > 0 && (
              <CustomPressable
                accessibilityLabel={`+${hidden}, ${translate(title)}`}
                onPress={() => openShelf(title)}
                style={styles.more}
              >
                <Typography variant="body_sm_bold" color={colors.solidWhite}>
                  {`+${hidden}`}
                </Typography>
              </CustomPressable>
            )}
          </View>
        </View>
      ))}
    </View>
  </View>
);

/**
 * Circles have a radius of half their width: 16 for the bottle of 32, 7 for its foot of 14 and 6
 * for the dot of 12. Change both numbers together. The shelf's minimum height keeps an empty shelf
 * visible, and its wrapping lets bottles that exceed the width continue in another row above the
 * same board.
 */
const styles = StyleSheet.create({
  page: { gap: 12 },
  legend: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 4 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 12, height: 12, borderRadius: 6 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  more: { justifyContent: 'center', minHeight: 32, paddingHorizontal: 8 },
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
