/*
 * Draws a card with an icon, a title and a progress bar, and repeats the progress as a number
 * beside the bar. It keeps no state: the caller supplies the percentage and renders again when it
 * changes.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { shadows } from '@/_shared/design-system/model/legacyTheme';
import { SimpleProgressiveBar } from '@/_shared/kuv-ui/components/visuals/SimpleProgressiveBar';
import { withUnit } from '@/app/core/units';

interface FirmwareDownloadCardProps {
  iconName: AnyIcon;
  title: string;
  /**
   * On a scale from 0 to 100, not 0 to 1: the number is printed with a per cent sign as it stands,
   * so 40 reads as 40 %.
   */
  percentageOfCompletion: number;
  style?: StyleProp<ViewStyle>;
}

export const FirmwareDownloadCard = ({ iconName, title, percentageOfCompletion, style }: FirmwareDownloadCardProps) => (
  <Box backgroundColorKey="kuv_sem_color_surface_containerLow" style={[styles.card, style]}>
    <IconMonochrome name={iconName} color="#45B643" />
    <Box flex={1} gap={8}>
      <Typography variant="body_md_bold">{title}</Typography>
      <Box flexDirection="row" alignItems="center" gap={12}>
        <View style={styles.bar}>
          <SimpleProgressiveBar variant="COLORED" percentageOfCompletion={percentageOfCompletion} />
        </View>
        <Typography variant="body_sm_bold">{withUnit(percentageOfCompletion, '%')}</Typography>
      </Box>
    </Box>
  </Box>
);

/**
 * The caller's style is applied after card and can override it. The bar's flex gives it the width
 * that the percentage text leaves over.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, borderRadius: 10, ...shadows.medium },
  bar: { flex: 1 },
});
