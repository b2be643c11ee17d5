import { View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { Divider } from '@/_shared/design-system/components/charts/Divider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { legendValue, paintOf, type LegendItem } from '../model/LegendItem';

/** Says what the colours of a chart stand for. */
export const LegendaList = ({ data, markSize = 14 }: { data: readonly LegendItem[]; markSize?: number }) => (
  <Box gap={10} accessibilityRole="list">
    {data.map((item, place) => (
      <View key={`${item.index}${item.label}`} role="listitem" style={{ gap: 10 }}>
        {place > 0 && <Divider />}
        <Box flexDirection="row" alignItems="center" gap={8} accessible testID="legend-row">
          {item.color && (
            <Box width={markSize} height={markSize} borderRadius={4} backgroundColor={paintOf(item.color)} />
          )}
          {item.index !== undefined && <Typography variant="body_sm_bold">{item.index}</Typography>}
          <Box flex={1}>
            <Typography variant="body_sm_regular">{translate(item.label)}</Typography>
          </Box>
          {!!legendValue(item) && (
            <Typography variant="body_sm_regular" color={paintOf('grey-100')}>
              {legendValue(item)}
            </Typography>
          )}
        </Box>
      </View>
    ))}
  </Box>
);
