/*
 * Lays out an optional icon, a title and an optional subtitle on the left and a switch on the
 * right, with a description and a divider below. The component keeps no state: `switchValue` goes
 * down to the switch, and its changes go straight to `onSwitchPress`, so the caller holds the
 * value. Because of `memo`, the row renders again only when a prop differs by identity; a style
 * object or callback created inline defeats that.
 */
import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { sizes } from '@/_shared/design-system/model/legacyTheme';
import { LabeledSwitch } from '../LabeledSwitch';
import { Hr } from '../round-buttons/Hr';
import { IconSvgChar } from '../visuals/IconSvgChar';
import type { IconName } from '../visuals/model/IconName';
import { TypedText } from '../visuals/TypedText';

interface SwitchRowProps {
  /**
   * Names both the group and the switch for screen readers, so it has to make sense without the
   * subtitle.
   */
  text: string;
  /**
   * An empty string counts as no subtitle: `!!` turns it into `false`, where a bare empty string
   * would land in a `View` as text.
   */
  subtitle?: string;
  /** Stands under the row. */
  description?: string;
  /**
   * Without a name no icon is drawn, and the size, colour and style below have no effect.
   */
  iconName?: IconName;
  iconSize?: number;
  /**
   * Goes to the icon as a prop and also as the last entry of its style, so it wins over a colour
   * in `iconStyle`.
   */
  iconColor?: string;
  iconStyle?: StyleProp<TextStyle>;
  switchValue: boolean;
  onSwitchPress?: (value: boolean) => void;
  switchDisabled?: boolean;
  switchActiveColor?: string;
  bordered?: boolean;
  /**
   * Shown unless `false` is passed, since leaving it out means `true`.
   */
  withDivider?: boolean;
  /**
   * Reaches the row with the switch, not the description or the divider. It comes last, so it can
   * override the margins and padding of `bordered`.
   */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
  textStyleDescription?: StyleProp<TextStyle>;
}

/** A setting that is on or off. */
export const SwitchRow = memo(function SwitchRow(props: SwitchRowProps) {
  const { text, subtitle, iconName, iconSize, iconColor, iconStyle, bordered = false, withDivider = true } = props;
  return (
    <>
      <View role="group" accessibilityLabel={text} style={[styles.row, bordered && styles.bordered, props.style]}>
        <View style={styles.titles}>
          {!!iconName && (
            <IconSvgChar
              iconName={iconName}
              width={iconSize}
              color={iconColor}
              style={[iconStyle, iconColor ? { color: iconColor } : undefined]}
            />
          )}
          <View style={styles.texts}>
            <TypedText type="DESCRIPTION_BOLD" style={props.textStyle}>
              {text}
            </TypedText>
            {!!subtitle && (
              <TypedText type="SMALL_LABEL" style={[styles.subtitle, props.subtitleStyle]}>
                {subtitle}
              </TypedText>
            )}
          </View>
        </View>
        <LabeledSwitch
          value={props.switchValue}
          onValueChange={props.onSwitchPress}
          disabled={props.switchDisabled}
          activeColor={props.switchActiveColor}
          accessibilityLabel={text}
        />
      </View>
      <TypedText type="SMALL_LABEL" style={[styles.description, props.textStyleDescription]}>
        {props.description}
      </TypedText>
      {withDivider && <Hr style={styles.divider} />}
    </>
  );
});

/**
 * The titles and the texts inside them may both shrink, so a long text wraps instead of pushing
 * the switch out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  bordered: {
    marginTop: 16,
    marginBottom: 22,
    padding: 16,
    borderWidth: 1,
    borderStyle: 'solid',
    borderColor: colors.alto,
    borderRadius: 16,
  },
  titles: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', justifyContent: 'flex-start' },
  texts: { flexShrink: 1 },
  subtitle: { marginTop: 2 },
  description: { marginTop: sizes.tiny, lineHeight: sizes.littleMedium, textTransform: 'uppercase' },
  divider: { marginTop: 16 },
});
