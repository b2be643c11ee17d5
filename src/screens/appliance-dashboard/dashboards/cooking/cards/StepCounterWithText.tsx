/*
 * Draws one step of a recipe: its counter, its text and, above the text, an optional hint. The
 * connectivity comes from the active appliance in the store, but the type comes from the props, so
 * the hint is right only if the caller passes the active appliance's type.
 */
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { getActiveApplianceApplianceConnectivity } from '@/appliances/state/activeAppliance';
import { StepCounter } from '../../ovens/probe/selection/StepCounter';

interface StepCounterWithTextProps {
  index: number | string;
  text: string;
  applianceType?: string;
  isApplianceRequiredInStep?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * Only these two types have a hint. Any other, and the empty default, finds undefined and shows
 * none.
 */
const hints: Record<string, string | undefined> = { BL: 'RECIPE.STEP_WITH_BLENDER', TO: 'RECIPE.STEP_WITH_TOASTER' };

/** A numbered step. If the app can't control the appliance, the card says that this step needs it. */
export function StepCounterWithText(props: StepCounterWithTextProps) {
  const { index, text, applianceType = '', isApplianceRequiredInStep } = props;
  const connectivity = useAppSelector(getActiveApplianceApplianceConnectivity);
  // Both 'none' and false count as not connected. Any other value, undefined included, shows no
  // hint.
  const isByHand = connectivity === 'none' || connectivity === false;
  // For 'BL' with connectivity 'none' and a step that requires the appliance, the key is
  // RECIPE.STEP_WITH_BLENDER; without the flag it is undefined.
  const hint = isByHand && isApplianceRequiredInStep ? hints[applianceType] : undefined;
  return (
    <Box flexDirection="row" alignItems="flex-start" width="90%" style={props.style}>
      <StepCounter index={index} />
      <Box flex={1} gap={4}>
        {hint && (
          <Box style={styles.hint} backgroundColor={colors.bluLight} borderRadius={8}>
            <Typography variant="body_sm_bold" color={colors.veniceBlu} style={styles.capitals}>
              {translate(hint)}
            </Typography>
          </Box>
        )}
        <Typography variant="body_md_regular" lineHeight={20} style={[styles.text, props.textStyle]}>
          {text}
        </Typography>
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  hint: { alignSelf: 'flex-start', paddingVertical: 4, paddingHorizontal: 12 },
  capitals: { textTransform: 'uppercase' },
  text: { marginTop: 2 },
});
