/*
 * Draws a bar with the recipe's title and the time left, which opens the timer's screen when
 * pressed. `useInfusionTimer` supplies both texts, and without a timer nothing is drawn. The bar
 * appears above a tab bar or at the bottom of a page, and its one prop tells these cases apart.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { useInfusionTimer } from './useInfusionTimer';

/**
 * This is a minimum, so the bar can grow with larger text or with the padding at the bottom.
 */
const HEIGHT = 60;

/** A countdown while a drink is brewing, with a link to its timer. */
export function InfusionTimerReminder({ isApplianceMenuVisible }: { isApplianceMenuVisible: boolean }) {
  // Only used without a tab bar underneath. With an inset of 34 the padding is then 34, and 0
  // above a tab bar.
  const { bottom } = useSafeAreaInsets();
  const timer = useInfusionTimer();
  // Has to stay below both hooks, as React needs the same hooks in each render.
  if (!timer) return null;
  return (
    <Box
      accessibilityRole="button"
      onPress={() => NavigationService.navigate(Screen.InfusionTimerScreen)}
      backgroundColorKey="kuv_sem_color_indicator_tertiary"
      flexDirection="row"
      alignItems="center"
      gap={12}
      paddingHorizontal={16}
      minHeight={HEIGHT}
      paddingBottom={isApplianceMenuVisible ? 0 : bottom}
      testID="infusion-reminder"
    >
      <IconMonochrome name="icon.cross.time" />
      <Box flex={1}>
        <Typography variant="body_md_regular" numberOfLines={1}>
          {timer.recipeTitle}
        </Typography>
      </Box>
      <Typography variant="body_md_bold">{timer.left}</Typography>
      <IconMonochrome name="icon.common.chevron-right" />
    </Box>
  );
}

/** The version above the tab bar of a kettle or a blender. */
export const InfusionTimerCompanion = () => <InfusionTimerReminder isApplianceMenuVisible />;
