/*
 * Puts the indoor readings, with a link to their details, above a separate card for dust.
 */
import { Screen } from '@/app/core/Screen';
import { AirCard } from '../../air-quality/components/AirCard';
import { Readings } from '../indoor/Readings';
import { DetailsLink } from './DetailsLink';
import { DustCard } from './DustCard';

export const IndoorTab = () => (
  <>
    <AirCard>
      <Readings />
      <DetailsLink screen={Screen.AirTracking} />
    </AirCard>
    <DustCard />
  </>
);
