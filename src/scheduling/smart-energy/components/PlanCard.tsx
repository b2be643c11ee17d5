/*
 * Draws a dashboard card that is one large button, with an icon, two lines of text and, if one is
 * found, the provider's logo. The caller decides on the texts, the color and the press handler;
 * the card itself only translates the keys and looks up the logo.
 */
import { Image, StyleSheet } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors as palette } from '@/_shared/design-system/model/legacyColors';
import { useAssetAddress } from '@/_shared/kuv-ui/components/animation/useAssetAddress';
import { translate } from '@/app/core/translate';
import { SmartGridAC } from '@/generated/icons/airConditioner';
import { isProvider, ProviderType } from '@/services/configuration/model/configEnums';

interface PlanCardProps {
  /** Text keys. */
  title: string;
  status: string;
  /**
   * A key of the palette, used alike for the border, the icon and the status line.
   */
  color: 'green' | 'orangeRed';
  /** The text key of the planned program, if the dashboard doesn't show it otherwise. */
  program?: string;
  /**
   * Serves both to find the logo and as its accessibility label.
   */
  provider?: string;
  onPress: () => void;
}

/** Shows on a dashboard that an energy provider may start the appliance, and whether it may do so now. */
export function PlanCard({ title, status, color: name, program, provider, onPress }: PlanCardProps) {
  const named = provider?.toUpperCase();
  // Asset keys are in capitals, so a provider 'abc' is looked up as PARTNER.ABC. The hook also
  // runs without a provider, because hooks can't be skipped; the image is left out if no address
  // comes back.
  const logo = useAssetAddress(`PARTNER.${named}`);
  const color = palette[name];
  // Without a program, the filter removes the gap, so the second line is just the status, with no
  // leading dot.
  return (
    <Box
      accessibilityRole="button"
      onPress={onPress}
      backgroundColorKey="kuv_sem_color_surface_containerLow"
      borderRadiusKey="kuv_sem_border_radius_lg"
      style={[styles.card, { borderColor: color }]}
      testID="smart-grid-card"
    >
      <IconMonochrome name={SmartGridAC} size="md" color={color} />
      <Box flex={1}>
        <Typography variant="body_md_bold" numberOfLines={1}>
          {translate(title)}
        </Typography>
        <Typography variant="body_sm_bold" numberOfLines={1} color={color}>
          {[program && translate(program), translate(status)].filter(Boolean).join(' · ')}
        </Typography>
      </Box>
      {!!logo && (
        <Image
          source={{ uri: logo }}
          resizeMode="contain"
          accessibilityLabel={provider}
          style={isProvider(provider, ProviderType.IBERDROLA) ? styles.wideLogo : styles.logo}
        />
      )}
    </Box>
  );
}

/**
 * Both logo sizes share the height of 40, so the card keeps its height with either; only the width
 * differs. The border color is missing here because it depends on the props.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderWidth: 1 },
  logo: { width: 56, height: 40 },
  wideLogo: { width: 88, height: 40 },
});
