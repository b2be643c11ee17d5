/*
 * Lays out the indoor air page: notes on the connection, the current readings, the explanation of
 * their levels and the history below. The history is keyed by the MAC address, so another scanner
 * remounts it and drops the chosen period, the picked bar and the open drawer.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { ReachNotes } from '../../../../components/ReachNotes';
import { AirCard } from '../../air-quality/components/AirCard';
import { IndoorHistory } from './IndoorHistory';
import { LevelBlocks } from './LevelBlocks';
import { Readings } from './Readings';

export function IndoorAirQuality() {
  const macAddress = useMacAddress();
  return (
    <PageFrame title={translate('AP.ROOM_AQI.INDOOR_AQI')}>
      <Box gap={8}>
        <ReachNotes macAddress={macAddress} />
        <AirCard>
          <Readings />
        </AirCard>
        <LevelBlocks />
      </Box>
      <IndoorHistory key={macAddress} />
    </PageFrame>
  );
}
