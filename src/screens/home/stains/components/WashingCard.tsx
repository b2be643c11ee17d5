/*
 * Shows the recommended program, temperature and detergent, and an optional additive below them.
 * It only formats what `HubStainsResultScreen` reads from the slice. The texts arrive as keys or
 * parts of keys and are translated here.
 */
import { StyleSheet } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { IconText } from '@/_shared/kuv-ui/components/visuals/IconText';
import { translate } from '@/app/core/translate';
import { numberText } from '@/app/core/units';
import { AdditiveIcon } from '@/generated/icons/widgetPages';
import { stainKey } from '../model/stainKey';

interface WashingCardProps {
  /**
   * A complete text key, translated as it is, unlike the detergent and the additive, which
   * `stainKey` completes first.
   */
  suggestedProgram: string;
  /**
   * Undefined as long as no advice is stored.
   */
  suggestedTemp: number | undefined;
  suggestedDetergent: string;
  /**
   * Empty when the advice has no additive; the whole row is then left out.
   */
  additive: string;
}

/**
 * Shared by both cells, so that temperature and detergent look alike.
 */
const cell = { iconColor: colors.veniceBlu, iconStyle: { fontSize: 40 }, numberOfLines: 2 };

export const WashingCard = ({ suggestedProgram, suggestedTemp, suggestedDetergent, additive }: WashingCardProps) => (
  <CardFrame padding={16} gap={12} borderRadiusKey="kuv_sem_border_radius_lg">
    <Typography variant="title_sm">{translate(suggestedProgram)}</Typography>
    <Box flexDirection="row" gap={24}>
      <IconText {...cell} iconName="vokra317-temp-on" title={`${numberText(suggestedTemp)}°C`} />
      <IconText
        {...cell}
        iconName="vokra317-powdered-detergent"
        title={translate(stainKey(suggestedDetergent))}
        style={styles.rest}
      />
    </Box>
    {!!additive && (
      <Box flexDirection="row" alignItems="center">
        <AdditiveIcon />
        <Typography variant="body_sm_regular" style={styles.rest}>
          {translate(stainKey(additive))}{' '}
          <Typography variant="body_sm_regular" color={colors.dimGrey}>
            {translate('HUBS.WIDGET.STAINS_WIDGET.STAINS.ADDITIVE_OPTIONAL')}
          </Typography>
        </Typography>
      </Box>
    )}
  </CardFrame>
);

/**
 * Gives the text the width that the icon leaves, so that a long one wraps beside it.
 */
const styles = StyleSheet.create({ rest: { flex: 1 } });
