import { Box } from '@/_shared/design-system/components/Box';
import { Divider } from '@/_shared/design-system/components/charts/Divider';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { useParameter } from '@/appliances/hooks/useParameter';
import { ReachNotes } from '../../../../components/ReachNotes';
import { useReach } from '../../../../components/useReach';
import { AirCard } from '../../air-quality/components/AirCard';
import { BandRow } from '../../air-quality/components/BandRow';
import { parameterTitle } from '../../air-quality/model/outdoorAir';
import { dataContentAP, pm10Level, pm25Level } from '../model/pmLevels';
import { IndoorHistory } from './IndoorHistory';
import { Readings } from './Readings';

const [{ levelsTwo }, { levelsTen }] = dataContentAP;

/** Explains the levels of the two dust readings. A missing reading isn't shown as a warning. */
function LevelBlocks() {
  const fine = numberOf(useParameter('pm2p5'));
  const coarse = numberOf(useParameter('pm10'));
  if (fine === undefined && coarse === undefined) return null;
  return (
    <AirCard>
      {fine !== undefined && <BandRow subject={translate(parameterTitle('PM25'))} band={levelsTwo[pm25Level(fine)]} />}
      {fine !== undefined && coarse !== undefined && <Divider />}
      {coarse !== undefined && (
        <BandRow subject={translate(parameterTitle('PM10'))} band={levelsTen[pm10Level(coarse)]} />
      )}
    </AirCard>
  );
}

export function IndoorAirQuality() {
  const macAddress = useMacAddress();
  const reach = useReach(macAddress);
  return (
    <PageFrame title={translate('AP.ROOM_AQI.INDOOR_AQI')}>
      <Box gap={8}>
        <ReachNotes macAddress={macAddress} reach={reach} />
        <AirCard>
          <Readings />
        </AirCard>
        <LevelBlocks />
      </Box>
      <IndoorHistory key={macAddress} />
    </PageFrame>
  );
}
