/*
 * Lays out one program as a card: its texts and settings in a body that can be pressed, and an
 * optional button below. The button has a `Box` of its own outside the pressable body, so the two
 * keep separate actions. The card holds no state. `ProgramShelf` passes it everything, including
 * whether the button is loading or disabled.
 */
import { StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import { translate } from '@/app/core/translate';

export interface ProgramCardProps {
  title: string;
  /** When it ran, or which program a favourite is. */
  description?: string;
  /** Its settings: "40 °C", "1400 rpm". */
  facts?: readonly { icon: AnyIcon; text: string }[];
  /**
   * Shows the favourite icon, which carries a spoken label. `ProgramShelf` presets this from the
   * row on show, and a value in the card's own data overrides that.
   */
  isFavourite?: boolean;
  /**
   * Tints the card and puts the "running" label above the title.
   */
  isRunning?: boolean;
  /** Highlights a running program, without a label. */
  isHighlighted?: boolean;
  /** Opens it. */
  onPress?: () => void;
  /** At its foot: "Start". */
  button?: ButtonRecord;
  /**
   * Goes to the pressable body. `ProgramShelf` also compares it to find the card whose button was
   * pressed, so cards with a button need distinct values in a shelf: with equal ones, each of them
   * would show the spinner.
   */
  testID?: string;
}

/** A program that ran last, runs now or is a favourite. */
export function ProgramCard(props: ProgramCardProps) {
  // Without `facts` the list is empty, and the row of settings is left out along with its gap.
  const { title, description, facts = [], isFavourite, isRunning, onPress, button, testID } = props;
  // Either flag tints the card, but the label depends on `isRunning` alone: highlighted and not
  // running gives the tint without the label.
  const isTinted = isRunning || props.isHighlighted;
  return (
    <CardFrame
      flexGrow={1}
      borderRadiusKey="kuv_sem_border_radius_lg"
      backgroundColorKey={isTinted ? 'kuv_sem_color_indicator_tertiary' : 'kuv_sem_color_surface_containerLow'}
    >
      <Box flexGrow={1} padding={16} gap={12} onPress={onPress} testID={testID}>
        <View style={styles.head}>
          <View style={styles.texts}>
            {isRunning && (
              <Typography variant="body_sm_bold" colorKey="kuv_sem_color_accent_primary">
                {translate('BLOCKS.PROGRAMS.RUNNING')}
              </Typography>
            )}
            <ItemCore title={title} description={description} isOnTint={isTinted} />
          </View>
          {isFavourite && (
            <View role="img" accessibilityLabel={translate('BLOCKS.PROGRAMS.FAVOURITE')}>
              <IconMonochrome name="icon.common.favorite-fill" colorKey="kuv_sem_color_theme_favorite" />
            </View>
          )}
          {onPress && <IconMonochrome name="icon.common.chevron-right" />}
        </View>
        {facts.length > 0 && (
          <View style={styles.facts}>
            {facts.map(({ icon, text }, place) => (
              // oxlint-disable-next-line react/no-array-index-key -- two settings may read the same
              <View key={place} style={styles.fact}>
                <IconMonochrome name={icon} colorKey="kuv_sem_color_accent_primary" />
                <Typography variant="body_sm_regular" style={styles.text}>
                  {text}
                </Typography>
              </View>
            ))}
          </View>
        )}
      </Box>
      {button && (
        <Box padding={16} paddingTop={0}>
          <ActionButton variant="secondary" isFullWidth {...button} />
        </Box>
      )}
    </CardFrame>
  );
}

/**
 * `texts` takes the width that the icons leave, so a long title wraps beside them. `maxWidth` on
 * `fact` and `flexShrink` on `text` do the same for a long setting: it wraps inside the card
 * instead of running over its edge.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', gap: 4 },
  texts: { flex: 1 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 8 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: '100%' },
  text: { flexShrink: 1 },
});
