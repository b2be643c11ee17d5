/*
 * Shows a suggested run as its times, a face for the price level at the start, and a bar of hours
 * with an optional legend. The tariff is reduced to price bands once, and the face and the legend
 * both take their levels from these, so they can't disagree. One present minute both rotates the
 * hours and places the cycle among them. Passing different moments to these two steps would shift
 * the cycle against the prices.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Typography } from '@/_shared/design-system/components/Typography';
import { dateOf, type Moment } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { GreenFace, NotAvailable, RedFace, YellowFace } from '@/generated/icons/levelFaces';
import type { TariffHour } from '@/services/configuration/model/Configuration';
import { RunTimes } from '../components/RunTimes';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { barSpan } from './model/barSpan';
import { priceBands, type PriceLevel } from './model/priceBands';
import { fromNow } from './model/timeSlots';
import { SmartTariffTimeBar } from './SmartTariffTimeBar';

interface Props {
  suggestedTime: Moment;
  /**
   * Without an end, the span on the bar begins and ends at the start.
   */
  suggestedCycleEnd?: Moment;
  energyTariffList: readonly TariffHour[];
  showLegend?: boolean;
  /** For the smiley that shows how expensive the hour of the start is. */
  onPressFace?: () => void;
  customContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * UNKNOWN isn't a price level. It stands for a start whose hour isn't in the tariff, or whose
 * cluster has no readable price.
 */
const faces = { LOW: GreenFace, MEDIUM: YellowFace, HIGH: RedFace, UNKNOWN: NotAvailable };
const levelText = (level: PriceLevel | 'UNKNOWN') => translate(`DELAYED_START.PRICE.${level}`);

/** A suggested start and end, on a bar with the prices of the next 24 hours. */
export function SmartTariffSuggestedSchedule(props: Props) {
  const { suggestedTime, suggestedCycleEnd, energyTariffList, showLegend, onPressFace, customContainerStyle } = props;
  const now = usePresentMinute();
  const bands = priceBands(energyTariffList);
  // A tariff may write midnight as 24, and 24 % 24 matches the 0 from getHours(). A start at 23:40
  // takes the price of hour 23.
  const atStart = energyTariffList.find(({ hour }) => hour % 24 === dateOf(suggestedTime).getHours());
  // Cluster numbers say nothing about price, so the level has to come from the sorted bands.
  const level = bands.find(({ cluster }) => cluster === atStart?.cluster)?.level ?? 'UNKNOWN';
  const Face = faces[level];
  const face = <Face width={40} height={40} viewBox="0 0 32 32" />;
  return (
    <View style={[{ gap: 16, alignSelf: 'stretch' }, customContainerStyle]}>
      <Box flexDirection="row" alignItems="center" gap={12}>
        <RunTimes start={suggestedTime} end={suggestedCycleEnd} />
        {onPressFace ? (
          <CustomPressable accessibilityLabel={levelText(level)} onPress={onPressFace}>
            {face}
          </CustomPressable>
        ) : (
          <View accessible role="img" accessibilityLabel={levelText(level)}>
            {face}
          </View>
        )}
      </Box>
      <SmartTariffTimeBar
        timeSlots={fromNow(energyTariffList, now)}
        span={barSpan(suggestedTime, suggestedCycleEnd, now)}
      />
      {showLegend && (
        <Box flexDirection="row" flexWrap="wrap" gap={16}>
          {bands.map((band) => (
            <Box key={band.cluster} flexDirection="row" alignItems="center" gap={6}>
              <Box width={12} height={12} borderRadius={3} backgroundColor={band.color} />
              <Typography variant="body_sm_regular">{levelText(band.level)}</Typography>
            </Box>
          ))}
        </Box>
      )}
    </View>
  );
}
