/*
 * Draws one outdoor section and one explanation drawer for each kind of value. A press on info
 * puts the marked range in the air purifier slice and the kind in local state, and the drawer
 * whose kind equals `explained` shows itself. Closing clears both again, since all drawers read
 * the same range.
 */
import { useState } from 'react';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { StaleNote } from '../../../../components/StaleNote';
import { airPurifierSlice } from '../../air-purifier/state/airPurifierSlice';
import { BandsDrawer } from '../components/BandsDrawer';
import { ChartSkeleton } from '../components/ChartSkeleton';
import { AQEnums, scales } from '../model/bands';
import { useOutdoorAir } from '../useOutdoorAir';
import { OutdoorSection } from './OutdoorSection';

const { actions, selectors } = airPurifierSlice;

const kinds = Object.values(AQEnums);

export function OutdoorAirQuality() {
  const dispatch = useAppDispatch();
  const { open } = useKuvRoute<'AQIParameters'>().params;
  const { air, profile, status, isStale, onRetry } = useOutdoorAir();
  const askedRange = useAppSelector(selectors.getAQIRange);
  const [asked, setAsked] = useState<AQEnums>();
  // While the route says `open`, the AQI drawer is the one explained, whatever was asked for in a
  // section.
  const explained = open ? AQEnums.AQI : asked;

  function closeExplanation() {
    // Without this, `explained` would stay at AQI and the drawer could not be closed.
    if (open) NavigationService.setParams<'AQIParameters'>({ open: false });
    setAsked(undefined);
    dispatch(actions.setAQIRange(undefined));
  }

  return (
    <>
      <PageFrame status={status} onRetry={onRetry} skeleton={<ChartSkeleton />}>
        {isStale && <StaleNote />}
        {kinds.map((kind) => (
          <OutdoorSection
            key={kind}
            kind={kind}
            air={air}
            profile={profile}
            onPressInfo={(band) => {
              // The allergy-free panel asks without a band. The range is then cleared, so nothing
              // marked earlier shows up in the drawer.
              dispatch(actions.setAQIRange(band?.range));
              setAsked(kind);
            }}
          />
        ))}
      </PageFrame>
      {kinds.map((kind) => (
        <BandsDrawer
          key={kind}
          isVisible={explained === kind}
          texts={scales[kind].texts}
          bands={scales[kind].bands}
          markedRange={askedRange}
          onClose={closeExplanation}
        />
      ))}
    </>
  );
}
