/*
 * Draws one program of the list as a swipeable row with title, mark, figures and level of dirt.
 * The figures are collected as pairs of icon and text, and those without a value are left out
 * before drawing. The row is memoised, so it stays untouched while the list re-renders, provided
 * that item and handlers keep their references. Swipes are passed on to CycleListItem, the second
 * one being for favourites.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/_shared/design-system/components/badges/Avatar';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { IconTheme } from '@/_shared/design-system/components/icon/IconTheme';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import { getLoadCapacityWithKg } from '@/screens/appliance-dashboard/dashboards/laundry/model/figures/loadCapacity';
import { getEfficiencyLabel } from '../../model/getEfficiencyLabel';
import type { ShownProgram } from '../model/processProgramList';
import { CycleListItem, type CycleListItemProps } from './CycleListItem';
import { RenderDirtyIcon } from './RenderDirtyIcon';

interface ProgramListItemProps extends Pick<CycleListItemProps<ShownProgram>, 'item' | 'onPress' | 'action'> {
  onToggleFavorite: (item: ShownProgram) => void;
  isPremium?: boolean;
  /**
   * Adds the water efficiency to the figures. The list sets it for dishwashers.
   */
  showsWater?: boolean;
}

/** The most common value, which isn't shown. */
const USUAL_DIRT = '2';

/**
 * Returns nothing for a value without a label, and factsOf then drops the figure. Otherwise the
 * translated level is inserted into the sentence called name.
 */
function efficiencyText(name: string, value: string | number | undefined) {
  const label = getEfficiencyLabel(value);
  return label && translate(name, { level: translate(label) });
}

/**
 * Puts the figures in their fixed order. Each text may be false, undefined or empty, which all
 * mean that there is nothing to show.
 */
function factsOf(item: ShownProgram, showsWater = false) {
  // The duration is compared with undefined, so a duration of 0 still shows its formatted text. A
  // temperature of 0 counts as none.
  const facts: [AnyIcon, string | false | undefined][] = [
    ['icon.cross.time', item.duration !== undefined && item.formattedDuration],
    ['icon.cross.temperature', !!item.temperature && temperatureText(item.temperature)],
    ['icon.cross.weight', item.finalLoadCapacity && getLoadCapacityWithKg(item.finalLoadCapacity)],
    ['icon.wash.energy-efficiency', efficiencyText('PROGRAM_LIST.ENERGY_LEVEL', item.finalEnergyValue)],
    ['icon.wash.water-efficiency', showsWater && efficiencyText('PROGRAM_LIST.WATER_LEVEL', item.waterEfficiency)],
  ];
  // flatMap filters and maps in one step: an empty array removes the figure, and the rest have a
  // text that is certain to be a string.
  return facts.flatMap(([icon, text]) => (text ? [{ icon, text }] : []));
}

/** A washing or drying program with its figures. */
export const ProgramListItem = memo(function ProgramListItem(props: ProgramListItemProps) {
  const { item, onPress, action, onToggleFavorite, isPremium, showsWater } = props;
  // A program without a level of dirt is treated as the usual one, so it shows no icon.
  const { isFavorite, iconPath, programIntensity = USUAL_DIRT } = item;
  const accent = useDesignSystem().semanticTkn.colors.kuv_sem_color_accent_primary;
  // There is room for one mark: the heart of a favourite takes precedence over the premium sign.
  const mark = isFavorite ? (
    <View role="img" accessibilityLabel={translate('BLOCKS.PROGRAMS.FAVOURITE')}>
      <IconMonochrome name="icon.common.favorite-fill" color={accent} />
    </View>
  ) : (
    isPremium && <IconTheme variant="premium" />
  );
  // If the final title differs from the program's own title, the subtitle shows the latter, so
  // that the program can still be recognised. Otherwise it shows the description. The levels of
  // dirt start at 1 but the icons at 0, so level 3 is passed on as 2.
  return (
    <CycleListItem
      item={item}
      text={item.finalTitle}
      titleMark={mark}
      isEco={item.cluster.includes('eco')}
      subtitle={item.finalTitle === item.title ? item.description : item.title}
      leftIconSvg={iconPath && <Avatar type="image" size="sm" source={{ uri: iconPath.src }} />}
      onPress={onPress}
      action={action}
      doubleSwipeActive
      secondAction={onToggleFavorite}
      secondActionText={translate(isFavorite ? 'FAVOURITES.REMOVE' : 'FAVOURITES.KEEP')}
      secondActionIconName={isFavorite ? 'heart-outline' : 'heart-filled'}
    >
      <View style={styles.facts}>
        {factsOf(item, showsWater).map(({ icon, text }) => (
          <View key={text} style={styles.fact}>
            <IconMonochrome name={icon} size="xs" color={accent} />
            <Typography variant="body_sm_regular">{text}</Typography>
          </View>
        ))}
        {programIntensity !== USUAL_DIRT && <RenderDirtyIcon dirty={Number(programIntensity) - 1} />}
      </View>
    </CycleListItem>
  );
});

const styles = StyleSheet.create({
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 14, rowGap: 6, paddingTop: 8 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
