/*
 * Draws one line of a zone's card from the state that was worked out for it: icon, title, optional
 * second line, spinner and arrow. It decides only on looks and on the accessibility texts; whether
 * the row can be pressed, and why not, comes ready-made in `shown`. Temperature rows differ from
 * the others by larger digits and by a spoken label that says what the number is.
 */
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Spinner } from '@/_shared/design-system/components/Spinner';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import type { ZoneRow } from '../model/ZoneSection';
import type { ShownRow } from './model/shownRow';

interface Props {
  row: ZoneRow;
  shown: ShownRow;
  /**
   * Whether the card behind the row is blue, which decides the text colour and whether a greyed
   * row needs its own background.
   */
  isOnBlue: boolean;
  onPress: () => void;
}

export function ZoneCardRow({ row, shown, isOnBlue, onPress }: Props) {
  const { title, secondLine, icon, isGreyed, isPressable, disabledReason, state } = shown;
  const isTemperature = row.type === 'TEMPERATURE';
  // Grey comes first, so a greyed row is grey on either card colour.
  const color = isGreyed ? colors.dimGrey : isOnBlue ? colors.solidWhite : colors.veniceBlu;
  // A failed command replaces the second line, and is also shown in rows that otherwise have none.
  const below = state === 'failed' ? translate('DS.SETTING.FAILED') : secondLine;

  // A read-only row has no arrow. One that is only blocked for now keeps it in grey, so the
  // setting still looks like one that can be opened.
  return (
    <CustomPressable
      accessibilityLabel={isTemperature ? `${translate('GLOBALS.GENERAL.TEMPERATURE')}: ${title}` : undefined}
      accessibilityState={{ busy: state === 'waiting' }}
      isDisabled={!isPressable}
      disabledReason={disabledReason}
      onPress={onPress}
      style={[styles.row, isTemperature ? styles.temperature : styles.worded, isOnBlue && isGreyed && styles.greyed]}
      pressableStyle={styles.pressed}
      testID={`${row.zone}-${row.subType ?? row.type}`}
    >
      <IconMonochrome name={state === 'failed' ? 'icon.cross.danger' : icon} color={color} />
      <View style={styles.texts}>
        <Typography variant="body_sm_bold" color={color} {...(isTemperature && degrees)}>
          {title}
        </Typography>
        {!!below && (
          <Typography variant="body_xs_regular" color={color}>
            {below}
          </Typography>
        )}
      </View>
      {state === 'waiting' && <Spinner color={color} />}
      {!row.isReadOnly && (
        <IconMonochrome name="icon.common.chevron-right" color={isPressable ? color : colors.fordGray} />
      )}
    </CustomPressable>
  );
}

/**
 * Spread over the title's variant in temperature rows only.
 */
const degrees = { fontSize: 30, lineHeight: 36 };

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: -8,
    paddingHorizontal: 8,
    borderRadius: 6,
  },
  temperature: { paddingVertical: 15 },
  worded: { paddingVertical: 10, minHeight: 48 },
  pressed: { borderRadius: 6, backgroundColor: 'rgba(255, 255, 255, 0.16)' },
  // A light background, as the dark grey text isn't readable on the card's blue.
  greyed: { backgroundColor: colors.lightGrey },
  texts: { flex: 1 },
});
