/*
 * Shows a card for each reported probe, or a notice while there are none. The primary button
 * depends on the same list: it asks for the appliance's data again until a probe is there, and
 * then closes the page. The request's result isn't handled here, but arrives through the selector
 * and the loader.
 */
import { useState } from 'react';
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { getProbeStatusList } from '../../state/ovenFacts';
import { VerticalDottedList } from '../help/VerticalDottedList';
import { HobProbeCard } from './HobProbeCard';

const steps = ['PROBE.HOB.STEP_1', 'PROBE.HOB.STEP_2', 'PROBE.HOB.STEP_3'];

/** Probes are paired at the hob. This page waits until the hob reports one. */
export function HobPairingProbeScreen() {
  const dispatch = useAppDispatch();
  const probes = useAppSelector(getProbeStatusList);
  const isLoading = useLoader('retrieveAppliances');
  const isOffline = useIsOffline();
  // Tells "not asked yet" from "asked, and still none". The loader is idle in both cases, so
  // without this flag the page would open with the warning.
  const [hasAsked, setHasAsked] = useState(false);
  // With no probe, the first press shows the default notice while loading, and then the warning.
  // `hasAsked` is never reset, so a second press goes back to the default notice until that
  // request has ended too.
  const isAnswered = hasAsked && !isLoading;
  // Being offline is given as the reason first, since an empty list then says nothing about the
  // hob.
  const answer = isOffline ? 'DS.PAGE.OFFLINE_DESCRIPTION' : 'PROBE.HOB.STILL_NONE';

  function askHob() {
    setHasAsked(true);
    dispatch(appliancesSlice.actions.retrieveActiveAppliance());
  }

  const done = { label: translate('GLOBALS.GENERAL.GOT_IT'), onPress: NavigationService.goBack };
  const check = { label: translate('PROBE.HOB.CHECK'), isLoading, onPress: askHob };
  return (
    <PageFrame title={translate('PROBE.TITLE')} buttons={{ buttonPrimary: probes.length > 0 ? done : check }}>
      {probes.map((probe, place) => (
        <HobProbeCard key={probe.idProbe} probe={probe} number={place + 1} />
      ))}
      {probes.length === 0 && (
        <InfoBox.Standalone
          type={isAnswered ? 'warning' : 'default'}
          description={translate(isAnswered ? answer : 'PROBE.HOB.NONE')}
        />
      )}
      <PageSection title={translate('OV.PROBE_PAIRING.HOW_TO_PAIR_THE_PROBE')}>
        <VerticalDottedList>
          {steps.map((key) => (
            <Typography key={key} variant="body_md_regular">
              {translate(key)}
            </Typography>
          ))}
        </VerticalDottedList>
      </PageSection>
    </PageFrame>
  );
}
