/*
 * Shows which level the current fine and coarse dust readings fall into. Each reading becomes a
 * number, pmLevels turns that into an index from 0 to 3, and the index picks the band to display.
 */
import { Divider } from '@/_shared/design-system/components/charts/Divider';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { useParameter } from '@/appliances/hooks/useParameter';
import { AirCard } from '../../air-quality/components/AirCard';
import { BandRow } from '../../air-quality/components/BandRow';
import { parameterTitle } from '../../air-quality/model/outdoorAir';
import { dataContentAP, pm10Level, pm25Level } from '../model/pmLevels';

/**
 * Taken apart by position, so the order in dataContentAP matters: PM2.5 first, PM10 second.
 */
const [{ levelsTwo }, { levelsTen }] = dataContentAP;

/** Explains the levels of the two dust readings. A missing reading isn't shown as a warning. */
export function LevelBlocks() {
  // Compared with undefined below rather than tested for truth, because 0 is a valid reading and
  // belongs to level 0.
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
