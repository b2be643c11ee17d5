/*
 * Lets the user pick a probe that was heard over Bluetooth and connect to it. The search hook
 * supplies the list and the pairing hook the stage, which in turn switches the search off while a
 * connection is being made. The page begins as an animated radar and becomes a list with a connect
 * button once a probe is listed or the search has given up. If Bluetooth is off, the page gives
 * way to the one that activates it.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { AnimatedStep } from '@/_shared/kuv-ui/components/flows/AnimatedStep';
import { AnimationWithIllustration } from '@/_shared/kuv-ui/components/flows/AnimationWithIllustration';
import { MultiStepFlow } from '@/_shared/kuv-ui/components/flows/MultiStepFlow';
import { RadarType } from '@/_shared/kuv-ui/components/search/model/RadarType';
import { Box } from '@/_shared/design-system/components/Box';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useWhen } from '@/app/core/useWhen';
import { getApplianceName } from '@/appliances/model/applianceNames';
import { ApplianceBleListView } from '@/screens/enrollment/prepare/ApplianceBleListView';
import { BleState } from '@/screens/enrollment/radio/model/BleState';
import { easyEnrollSlice } from '@/screens/enrollment/radio/state/easyEnrollSlice';
import { ProbePage } from '../components/ProbePage';
import { probeName } from '../model/probeName';
import { useAccessorySearch } from './useAccessorySearch';
import { usePairing } from './usePairing';

/**
 * Translation keys by radar stage, the title first and the description second, which is the order
 * they are destructured in.
 */
const texts = {
  SEARCHING: ['PROBE.PAIRING.SEARCHING_TITLE', 'PROBE.PAIRING.SEARCHING'],
  FOUND: ['PROBE.PAIRING.FOUND_TITLE', 'PROBE.PAIRING.FOUND'],
  CONNECTING: ['PROBE.PAIRING.CONNECTING_TITLE', 'PROBE.PAIRING.CONNECTING'],
  CONNECT: ['PROBE.PAIRING.CONNECTING_TITLE', 'PROBE.PAIRING.CONNECTING'],
  ERROR: ['PROBE.PAIRING.FAILED_TITLE', 'PROBE.PAIRING.FAILED'],
} as const;

/** Searches for unpaired probes, and pairs the selected one. */
export function BleRadarAccessoryScreen() {
  const isFocused = useIsFocused();
  const isOff = useAppSelector((state) => easyEnrollSlice.selectors.bleStatus(state) === BleState.PoweredOff);
  const { stage, pair } = usePairing();
  const isConnecting = stage === RadarType.CONNECTING;
  // The search pauses while another page is in front or a pairing runs. After a failed pairing the
  // stage is ERROR and no longer CONNECTING, so the search goes on by itself.
  const { devices, known, hasNoResult, hasGivenUp } = useAccessorySearch(isFocused && !isConnecting);
  // Nothing is preselected, even if a single probe is found. The list ignores taps while
  // connecting, so the selection stays the probe that is being paired.
  const [selectedId, setSelectedId] = useState<string>();
  // Looked up at each render, so a selected probe that leaves the list also disables the connect
  // button.
  const selected = devices.find(({ id }) => id === selectedId);

  useWhen(isOff && isFocused, () => NavigationService.replace('BleActivation'));

  // The pairing stage wins over the search: with one probe listed and no stage the FOUND texts
  // show, but after a failed attempt the ERROR ones do, although the probe is still listed.
  const [title, description] = texts[stage ?? (devices.length > 0 ? RadarType.FOUND : RadarType.SEARCHING)];
  const hint = hasNoResult && (
    <Box gap={8}>
      {known && (
        <InfoBox.Standalone
          type="default"
          title={probeName(known.id)}
          description={translate('ENROLLMENT_COMMON.ALREADY_ADDED.TITLE')}
        />
      )}
      <InfoBox.Standalone
        variant="standard"
        type="default"
        iconMonochromeName="icon.cross.info"
        description={translate('ENROLLMENT_COMMON.BLE_RADAR_STATUS.ALERT_ACCESSORY')}
      />
    </Box>
  );
  // Used by both layouts: on its own while searching, and inside the flow if the search has given
  // up with an empty list.
  const radar = (
    <Box flexGrow={1} alignItems="center" justifyContent="center">
      <AnimationWithIllustration illustrationName="BLUETOOTH" animationStatus="brand" />
    </Box>
  );

  return (
    <ProbePage title="PROBE.PAIRING.TITLE">
      {devices.length === 0 && !hasGivenUp ? (
        <AnimatedStep title={translate(title)} description={translate(description)} stickyBottomChildren={hint}>
          {radar}
        </AnimatedStep>
      ) : (
        <MultiStepFlow
          subtitle={translate(title)}
          description={translate(description)}
          stickyBottomPrimary={{
            label: translate('GLOBALS.GENERAL.CONNECT_BUTTON'),
            variant: 'primaryNeutral',
            isDisabled: !selected,
            disabledReason: translate('PROBE.PAIRING.CHOOSE'),
            isLoading: isConnecting,
            // The button is disabled without a selection, but the check is still needed to rule
            // out `undefined` for `pair`.
            onPress: () => selected && pair(selected),
          }}
          stickyBottomSecondary={{
            label: translate('ENROLLMENT_COMMON.GENERAL.PRODUCT_NOT_FOUND'),
            isDisabled: isConnecting,
            // This page stays in the history, which is why a new search from there first goes
            // back. It loses the focus too, so its search stops.
            onPress: () => NavigationService.navigate('BleRadarAccessoryNotFound'),
          }}
        >
          {devices.length === 0 ? (
            radar
          ) : (
            <ApplianceBleListView
              devices={devices.map(({ id, name, rssi }) => ({
                id,
                label: getApplianceName('SP'),
                localName: name,
                number: rssi,
              }))}
              selectedId={selectedId}
              onSelect={({ id }) => isConnecting || setSelectedId(id)}
            />
          )}
          {hint}
        </MultiStepFlow>
      )}
    </ProbePage>
  );
}
