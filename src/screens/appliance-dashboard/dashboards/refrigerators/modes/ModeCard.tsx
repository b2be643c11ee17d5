/*
 * Draws one selectable mode as a checkbox card: icon and title, an optional description, and a
 * bottom row that names the part of the cabinet concerned. The texts come from uprightModeTexts,
 * which looks at both the mode and the cabinet. The card keeps no state of its own. The parent
 * passes isSelected, and a press hands the opposite value to onToggle, so the look changes when
 * the parent renders the card again.
 */
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { shadows } from '@/_shared/design-system/model/legacyTheme';
import { UprightAllCabinet, UprightFresherZone } from '@/generated/icons/refrigerator';
import type { CabinetFunction } from '../model/RefrigeratorStatus';
import type { ModeEntry } from '../model/zoneModes';
import { getModeIcon } from '../zones/getModeIcon';
import { uprightModeTexts } from './model/uprightModeTexts';

interface Props {
  mode: ModeEntry;
  cabinet: CabinetFunction;
  isSelected: boolean;
  /**
   * Doubles as the switch for disabling: a non-empty text disables the card and gives it the
   * disabled look, while undefined or an empty text leaves it pressable.
   */
  disabledReason?: string;
  /**
   * isOn is the state asked for, not the present one: pressing a selected card gives false.
   */
  onToggle: (name: string, isOn: boolean) => void;
}

/** A mode of an upright cabinet with its effect and its zone. */
export function ModeCard({ mode, cabinet, isSelected, disabledReason, onToggle }: Props) {
  // The command type identifies the mode for the icon, the testID and onToggle. The title is only
  // there to be read.
  const { commandType: name } = mode;
  const { title, description, detail, area, isFresherZone } = uprightModeTexts(mode, cabinet);
  const color = isSelected ? colors.solidWhite : colors.mineShaft;
  return (
    <CustomPressable
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isSelected }}
      isDisabled={!!disabledReason}
      disabledReason={disabledReason}
      onPress={() => onToggle(name, !isSelected)}
      style={[styles.card, isSelected && styles.selected, !!disabledReason && styles.disabled]}
      pressableStyle={styles.pressed}
      testID={`mode-${name}`}
    >
      <View style={styles.row}>
        {getModeIcon(name, isSelected, undefined, 'md', true)}
        <Typography variant="title_sm" lineHeight={24} color={color} style={styles.title}>
          {title}
        </Typography>
      </View>
      {!!description && (
        <Typography variant="body_md_regular" color={color}>
          {description}
        </Typography>
      )}
      <View style={styles.row}>
        <Typography variant="body_sm_regular" color={color} style={styles.detail}>
          {detail}
        </Typography>
        {isFresherZone ? <UprightFresherZone /> : <UprightAllCabinet />}
        <Typography variant="body_sm_bold" color={color}>
          {area}
        </Typography>
      </View>
    </CustomPressable>
  );
}

/**
 * Later entries of the card's style array win, so a card that is both selected and disabled takes
 * its border and background from disabled.
 */
const styles = StyleSheet.create({
  card: {
    gap: 12,
    marginTop: 8,
    marginBottom: 9,
    padding: 16,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: colors.solidWhite,
    backgroundColor: colors.solidWhite,
    ...shadows.large,
  },
  selected: { borderColor: colors.veniceBlu, backgroundColor: colors.veniceBlu },
  disabled: { borderColor: colors.grayNormal, backgroundColor: colors.disabled, opacity: 0.75 },
  pressed: { backgroundColor: 'transparent' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
  detail: { flex: 1 },
});
