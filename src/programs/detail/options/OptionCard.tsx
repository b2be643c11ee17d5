/*
 * Draws one option as a pressable card with a picture, a label and a value, and provides the
 * wrapping grid that such cards stand in. The card keeps no state: the row and the open draft
 * decide its picture, colours and role, and a press only hands the row back to the caller. A
 * disabled reason outweighs an option being on, so a card that is on but disabled isn't
 * highlighted.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { ItemFrame } from '@/_shared/design-system/components/items/ItemFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { GlyphMap } from '@/generated/icons/glyphs';
import { rowText } from '../../engine/model/draft/readDraft';
import type { ParameterView } from '../../engine/model/options/ParameterView';
import { isOn } from '../../engine/model/values';
import type { Options } from '../hooks/useOptions';
import { glyphOf } from '../model/glyphOf';
import { isSwitchRow } from '../model/switchRows';

/** Beyond this width the cards stop growing. */
const WIDEST_PHONE = 430;

/**
 * The least height of a card that isn't a cell. A window 360 wide gives 360 / 2.4 * 0.72 = 108,
 * and from 430 on it stays at 129.
 */
const useCardHeight = () => (Math.min(useWindowDimensions().width, WIDEST_PHONE) / 2.4) * 0.72;

interface OptionCardProps {
  options: Options;
  row: ParameterView;
  onPress: (row: ParameterView) => void;
  /** The option adds something to the program. Its card is highlighted while it's on. */
  isAddition?: boolean;
  /** Replaces the row's own value text. */
  value?: string;
  /** Three to a row, and only as high as it has to be. */
  isCell?: boolean;
}

/** An option with its picture and its value. */
export function OptionCard({ options, row, onPress, value = rowText(row), isAddition, isCell }: OptionCardProps) {
  const { colors } = useDesignSystem().semanticTkn;
  const height = useCardHeight();
  const disabledReason = options.disabledReason(row);
  const isSwitch = isSwitchRow(row);
  // Switch rows are highlighted while on even without `isAddition`. Other rows need it, or a plain
  // value that counts as on would light the card up.
  const isLit = (isAddition || isSwitch) && isOn(row.value) && !disabledReason;
  // A row can stand for a dependent option that is selected. The picture then follows that
  // option's key and its value in the draft, while the label, the press and the test ID keep to
  // the row itself.
  const shownKey = row.selectedDependency ?? row.key;
  const glyph = glyphOf(options.open.cycle, shownKey, options.open.draft.command.parameters[shownKey] ?? null);
  // Stays undefined on an unlit card, so that the `??` below falls back to the usual colours.
  const onAccent = isLit ? colors.kuv_sem_color_onAccent_primary : undefined;
  const signColor = disabledReason ? colors.kuv_sem_color_state_disabled : colors.kuv_sem_color_accent_primary;

  return (
    <View style={[styles.place, isCell ? styles.third : styles.half]}>
      <ItemFrame
        accessibilityRole={isSwitch ? 'switch' : 'button'}
        accessibilityState={isSwitch ? { checked: isOn(row.value) } : undefined}
        isDisabled={!!disabledReason}
        disabledReason={disabledReason}
        backgroundColor={isLit ? colors.kuv_sem_color_accent_primary : undefined}
        onPress={() => onPress(row)}
        style={[styles.card, !isCell && { minHeight: height }]}
        testID={`option-${row.key}`}
      >
        <IconMonochrome
          name={glyph ? GlyphMap[glyph] : row.icon}
          size={isCell ? 'sm' : 'md'}
          color={onAccent ?? signColor}
        />
        <Typography
          variant="body_sm_regular"
          textAlign="center"
          color={onAccent ?? colors.kuv_sem_color_onSurface_secondary}
        >
          {translate(row.label)}
        </Typography>
        <Typography variant="body_md_bold" textAlign="center" color={onAccent}>
          {value}
        </Typography>
      </ItemFrame>
    </View>
  );
}

export const OptionGrid = ({ children }: { children: ReactNode }) => <View style={styles.grid}>{children}</View>;

/**
 * The grid's margin of -4 cancels the padding of 4 at the outer edges, which leaves 8 between
 * neighbouring cards. Three cells take 99.9 % and so fit in one row. As places grow, a card left
 * alone in the last row fills its whole width.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -4 },
  place: { flexGrow: 1, padding: 4 },
  half: { width: '50%' },
  third: { width: '33.3%' },
  card: { flexGrow: 1, flexDirection: 'column', justifyContent: 'center', gap: 2, padding: 8 },
});
