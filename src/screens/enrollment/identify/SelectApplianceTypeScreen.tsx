/*
 * Lists the appliance types in groups of tiles and leaves the reaction to a press to
 * useTypeChoice. Opening the page requests the quick pairing configuration, and each focus ends an
 * enrollment begun before. While the configuration of the flows is awaited, the page is marked as
 * loading.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { getApplianceName } from '@/appliances/model/applianceNames';
import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';
import { configSlice } from '@/services/configuration/state/configSlice';
import { useOnFocus } from '../components/useOnFocus';
import { typeGroups } from '../model/applianceTraits';
import { endEarlierEnrollment } from '../steps';
import { useIsAwaitingConfiguration } from './useIsAwaitingConfiguration';
import { useTypeChoice } from './useTypeChoice';

/**
 * Holds no state: the screen decides which tile is selected, and the press goes straight back to
 * it.
 */
function TypeTile({ type, isSelected, onPress }: { type: string; isSelected: boolean; onPress: () => void }) {
  const { colors } = useDesignSystem().semanticTkn;
  const backgroundColor = colors.kuv_sem_color_surface_containerLow;
  // An unselected tile has a border in its background colour instead of none. The 2 points of
  // width are thus always taken up, and the content doesn't shift on selection.
  const borderColor = isSelected ? colors.kuv_sem_color_indicator_primary : backgroundColor;
  return (
    <View style={styles.place}>
      <CustomPressable onPress={onPress} testID={`type-${type}`}>
        <View style={[styles.tile, { backgroundColor, borderColor }]}>
          <ApplianceDrawing type={type} size={64} isStill />
          <Typography variant="body_sm_regular" textAlign="center" style={styles.name}>
            {getApplianceName(type)}
          </Typography>
        </View>
      </CustomPressable>
    </View>
  );
}

export function SelectApplianceTypeScreen() {
  const dispatch = useAppDispatch();
  const { selected, choose } = useTypeChoice();
  // This can't last forever: the hook gives up after 4000 ms, even if the configuration is still
  // missing.
  const isWaiting = useIsAwaitingConfiguration();
  // The void matters: React takes what an effect returns as its cleanup, and the result of
  // dispatch isn't one.
  useEffect(() => void dispatch(configSlice.actions.retrieveQuickPairConfig()), [dispatch]);
  // Resets an enrollment that was started for another type.
  useOnFocus(() => dispatch(endEarlierEnrollment()));

  return (
    <PageFrame
      title={translate('ENROLLMENT_COMMON.ADD_APPLIANCE.SELECT_APPLIANCE_CATEGORY')}
      status={isWaiting ? 'loading' : undefined}
      isLeftClose
    >
      {Object.entries(typeGroups).map(([group, types]) => (
        <PageSection key={group} title={translate(`ENROLLMENT_COMMON.TYPE_GROUPS.${group}`)}>
          <View style={styles.grid}>
            {types.map((type) => (
              <TypeTile key={type} type={type} isSelected={type === selected} onPress={() => choose(type)} />
            ))}
          </View>
        </PageSection>
      ))}
    </PageFrame>
  );
}

/**
 * Three places of 33.33% fill a row. The padding of 4 on each place leaves 8 between neighbouring
 * tiles, and the grid's margin of -4 cancels the padding at the outer edges. Change the two values
 * together.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -4 },
  place: { width: '33.33%', padding: 4 },
  tile: {
    minHeight: 132,
    alignItems: 'center',
    gap: 4,
    paddingVertical: 10,
    borderRadius: 16,
    borderWidth: 2,
  },
  // As wide as the tile, so that a long word is broken instead of reaching into the next one.
  name: { alignSelf: 'stretch' },
});
