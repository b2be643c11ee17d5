/*
 * Draws a card with a title, optional details and, below a divider, an optional row of buttons. It
 * keeps no state: the props decide the colours, the texts and whether the row is there, and
 * presses go to the caller's handlers. The card that leads to guided cooking is the exception, as
 * it brings its own label and its own target for the main button.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { HobProbe } from '@/generated/icons/hob';

export interface HobProgramCardProps {
  title: string;
  icon?: AnyIcon;
  /** A text below the title, or an element that replaces it. */
  customDescription?: ReactNode;
  /** The main button's label, instead of "Start" or "Details". */
  buttonTitle?: string;
  /**
   * Not used while the card leads to guided cooking.
   */
  onPress?: () => void;
  /** Without it, pressing the card does the same as the main button. */
  onPressBody?: () => void;
  /**
   * Belongs to the stop button, so it takes effect only together with `stopInfo`.
   */
  onPressInfo?: () => void;
  /**
   * Affects the colours alone. The label and the row of buttons depend on `isCooking`, so a caller
   * that wants both has to set both.
   */
  isStarted?: boolean;
  /**
   * Brings up the row of buttons, turns the usual label from "Start" into "Details", and keeps a
   * special recipe from leading to the guide.
   */
  isCooking?: boolean;
  /** The card that opens guided cooking. */
  isSpecialRecipe?: boolean;
  /** For the person's own recipes. */
  totalStep?: number;
  /**
   * Drawn in the line with the steps, so it shows nothing without `totalStep`.
   */
  uCreateWithProbe?: boolean;
  /**
   * Brings up the row of buttons when no other prop does, for example on a card with the usual
   * "Start" label.
   */
  bottomButton?: boolean;
  /**
   * Adds the stop button to the row, but doesn't bring up the row by itself.
   */
  stopInfo?: boolean;
  cardStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  /**
   * Applied after the divider's own style and colour, so it can override both.
   */
  hrStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

const openFoodType = () => NavigationService.navigate(Screen.FoodType);

/** A hob's program or recipe: blue if it can be selected, white after it was started. */
export function HobProgramCard(props: HobProgramCardProps) {
  const { title, icon, customDescription, isStarted, isCooking, totalStep, stopInfo } = props;
  const palette = useDesignSystem().semanticTkn.colors;
  const color = isStarted ? colors.mineShaft : colors.solidWhite;
  // Once it's cooking, a special recipe acts like the other cards and uses the caller's handler
  // and label.
  const leadsToGuide = props.isSpecialRecipe && !isCooking;
  // The label is compared with undefined, so even an empty `buttonTitle` brings up the row.
  const hasRow = leadsToGuide || props.bottomButton || isCooking || props.buttonTitle !== undefined;
  const onPress = leadsToGuide ? openFoodType : props.onPress;
  const usualAction = isCooking ? 'IH.BUTTONS.DETAILS' : 'IH.BUTTONS.START';
  // The guide's label comes first, then the caller's, then the usual one. A cooking card without
  // `buttonTitle` says "Details"; with one, it shows that text instead.
  const action = leadsToGuide
    ? translate('IH.COMMON.START_EVERY_DAY_COOKING')
    : (props.buttonTitle ?? translate(usualAction));
  // Without `as const` the variant would widen to a plain string and no longer fit the literal
  // names that a typed variant prop takes.
  const small = { variant: 'body_sm_regular', color } as const;

  return (
    <CardFrame
      borderRadiusKey="kuv_sem_border_radius_lg"
      backgroundColor={isStarted ? undefined : palette.kuv_sem_color_accent_primary}
      style={props.cardStyle}
      testID={props.testID}
    >
      <Box style={styles.body} accessibilityRole="button" onPress={props.onPressBody ?? onPress}>
        {icon && <IconMonochrome name={icon} size="lg" color={color} />}
        <Box flex={1} gap={2}>
          <Typography variant="body_md_bold" color={color} numberOfLines={2} style={props.textStyle}>
            {title}
          </Typography>
          {typeof customDescription === 'string' ? (
            <Typography {...small}>{customDescription}</Typography>
          ) : (
            customDescription
          )}
          {totalStep !== undefined && (
            <View style={styles.steps}>
              <Typography {...small}>
                {`${totalStep}   ${totalStep > 0 ? translate('IH.COMMON.STEPS', { count: totalStep }) : ''}`}
              </Typography>
              {props.uCreateWithProbe && (
                <View style={styles.steps}>
                  <HobProbe width={28} color={color} />
                  <Typography {...small}>{translate('IH.COMMON.WITH_PROBE')}</Typography>
                </View>
              )}
            </View>
          )}
        </Box>
      </Box>
      {hasRow && (
        <>
          <View style={[styles.divider, { backgroundColor: color }, props.hrStyle]} />
          <View style={styles.actions}>
            {stopInfo && !leadsToGuide && (
              <Box style={styles.action} accessibilityRole="button" onPress={props.onPressInfo} testID="stop-info">
                <IconMonochrome name="icon.cross.info" color={color} />
                <Typography {...small}>{translate('IH.TOAST_PROGRAMS.STOP')}</Typography>
              </Box>
            )}
            <Box
              style={[styles.action, styles.main, props.buttonStyle]}
              accessibilityRole="button"
              onPress={onPress}
              testID="Details"
            >
              <Typography variant="body_md_bold" color={color} numberOfLines={1} style={styles.label}>
                {action}
              </Typography>
              <IconMonochrome name="icon.common.arrow-forward" color={color} />
            </Box>
          </View>
        </>
      )}
    </CardFrame>
  );
}

/**
 * `main` takes the width that the stop button leaves and aligns its content to the right. The
 * label's limit of 80% keeps room for the arrow, and a longer text is cut to one line.
 */
const styles = StyleSheet.create({
  body: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  steps: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 4 },
  divider: { height: 1, marginHorizontal: 16, opacity: 0.2 },
  actions: { flexDirection: 'row' },
  action: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48, paddingHorizontal: 16 },
  main: { flex: 1, justifyContent: 'flex-end' },
  label: { maxWidth: '80%' },
});
