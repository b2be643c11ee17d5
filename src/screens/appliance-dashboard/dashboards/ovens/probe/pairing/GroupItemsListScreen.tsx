/*
 * Lists the probes as cards with their picture, state and temperature and, during a cooking, the
 * goal and a stop button. The screen selects just the ids, and each card reads the rest from the
 * store by its id. A tap on a card leaves it to `useOpenProbe` where to go, while stopping first
 * asks for a confirmation in a popup.
 */
import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { withUnit } from '@/app/core/units';
import { ProbeProgressImage } from '../components/ProbeProgressImage';
import { useCooking, useProbeLook, useProbeWatch, useScale, useTemperature } from '../components/useProbe';
import { getProbeAlertProps } from '../dashboard/getProbeAlertProps';
import { probeName } from '../model/probeName';
import { probeTemperatureText, reachedDegreesIn, typeDegrees } from '../model/temperatures';
import { probeSelectors } from '../state/accessoriesSlice';
import { getProbeIds } from '../state/activeProbe';
import { stopCooking } from '../state/cookings';
import { useOpenProbe } from './useOpenProbe';

/**
 * The button itself only opens the question; the cooking is stopped by the `stop` that the popup
 * receives. `goal` is text that is ready to show, not a number.
 */
function StopButton({ id, goal }: { id: string; goal: string }) {
  const dispatch = useAppDispatch();
  const [isAsked, setIsAsked] = useState(false);
  // Handed to the question and to the popup's close handler, so both ways out reset the same flag.
  const dismiss = () => setIsAsked(false);
  const question = getProbeAlertProps('stopCooking', { goal, dismiss, stop: () => dispatch(stopCooking(id)) });
  return (
    <Box padding={16} paddingTop={0}>
      <Button.Action
        variant="dangerPrimary"
        label={translate('PROBE.STOP')}
        isFullWidth
        onPress={() => setIsAsked(true)}
      />
      {question && isAsked && <Popup.Standard {...question} isVisible onCloseHandler={dismiss} />}
    </Box>
  );
}

/**
 * Without a cooking the card shows the current temperature alone; with one it shows that and the
 * goal in one text, and adds the stop button.
 */
function ProbeCard({ id }: { id: string }) {
  const open = useOpenProbe();
  const { text, state } = useProbeLook(id);
  const scale = useScale(id);
  const temperature = useTemperature(id);
  const cooking = useCooking(id);
  // Reduced to a boolean inside the selector, so this subscription causes a render when the answer
  // flips and not for each further call. A missing list counts like an empty one. The bell also
  // needs a running cooking, so it disappears when that ends.
  const hasCalled = useAppSelector((all) => !!probeSelectors.getPushedOf(all, id)?.length);
  // Without a reading, `undefined` is passed on unconverted, so `reachedDegreesIn` only gets real
  // temperatures.
  const now = withUnit(
    temperature === undefined ? undefined : reachedDegreesIn(scale, temperature),
    typeDegrees[scale],
  );
  // Also worked out without a cooking, from an undefined target, but then it isn't shown.
  const goal = probeTemperatureText(cooking?.targetTemperature, scale);
  return (
    <Box borderRadiusKey="kuv_sem_border_radius_lg" backgroundColorKey="kuv_sem_color_surface_containerLow">
      <Box
        accessibilityRole="button"
        onPress={() => open(id)}
        flexDirection="row"
        alignItems="center"
        gap={12}
        padding={16}
      >
        <Box width={80} alignItems="center">
          <ProbeProgressImage id={id} state={state} isSmall />
        </Box>
        <Box flex={1}>
          <Typography variant="body_md_bold">{probeName(id)}</Typography>
          <Typography variant="body_sm_regular">{translate(text)}</Typography>
          <Typography variant="title_xs">{cooking ? translate('PROBE.NOW_OF_GOAL', { now, goal }) : now}</Typography>
        </Box>
        {cooking && hasCalled && <IconMonochrome name="icon.cross.notifications" />}
        <IconMonochrome name="icon.common.chevron-right" size="sm" />
      </Box>
      {cooking && <StopButton id={id} goal={goal} />}
    </Box>
  );
}

/** An overview of all probes. */
export function GroupItemsListScreen() {
  // Compared item by item, so a new array with the same ids doesn't render the list again. The ids
  // are also the keys of the cards.
  const ids = useAppSelector(getProbeIds, shallowEqual);
  // Called by the page and not by its cards, so it doesn't depend on how many there are.
  useProbeWatch();
  return (
    <PageFrame
      title={translate('PROBE.LIST.TITLE')}
      status={ids.length === 0 ? 'empty' : undefined}
      emptyState={{ illustrationName: 'NO_APPLIANCES', title: translate('PROBE.LIST.EMPTY') }}
    >
      <Box gap={12}>
        {ids.map((id) => (
          <ProbeCard key={id} id={id} />
        ))}
      </Box>
    </PageFrame>
  );
}
