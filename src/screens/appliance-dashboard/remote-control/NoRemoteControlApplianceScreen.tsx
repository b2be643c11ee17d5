/*
 * Guides a person through switching on remote control, one slide per step. The route's flags
 * choose the series for which the steps are asked, and also tell whether a popup led here. The
 * pager, the dots and the main button share one position, which is limited to the steps that exist
 * at the moment. The last button closes the guide and, if the person ticked the box, hides the
 * popup from then on.
 */
import { useState } from 'react';
import { DotsPagination } from '@/_shared/blocks/tutorial/DotsPagination';
import { Pager } from '@/_shared/blocks/tutorial/Pager';
import { Box } from '@/_shared/design-system/components/Box';
import { Checkbox } from '@/_shared/design-system/components/input/Checkbox';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { CookingSeriesVersion } from '@/appliances/model/series';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import type { RemoteControlStep } from './model/RemoteControlStep';
import { useRemoteControlSteps } from './useRemoteControlSteps';

/**
 * A single step: its picture, an optional caption and the translated text.
 */
function Slide({ step, caption }: { step: RemoteControlStep; caption?: string }) {
  // The default size applies only if a step has no styleImage at all; one that sets just a width
  // gets no height from here.
  const { text, image, fallback, styleImage: { width, height } = { width: '100%', height: 260 } } = step;
  return (
    <Box gap={8} alignItems="center">
      <Picture
        source={{ uri: image ?? fallback, fallback }}
        width={width}
        maxWidth="100%"
        height={height}
        borderRadius={10}
        marginBottom={16}
      />
      {!!caption && <Typography variant="body_sm_bold">{caption}</Typography>}
      <Typography variant="body_lg_regular" textAlign="center">
        {translate(text)}
      </Typography>
    </Box>
  );
}

/** Shows step by step how remote control is switched on at the open appliance. */
export function NoRemoteControlApplianceScreen() {
  const dispatch = useAppDispatch();
  const { isBrumafell, isFV0 } = useKuvRoute<'NoRemoteControlAppliance'>().params;
  // The FV0 flag wins if both are set; with neither, no series is passed.
  const steps = useRemoteControlSteps(
    isFV0 ? CookingSeriesVersion.FV_ZERO : isBrumafell ? CookingSeriesVersion.ZT4_EVO : undefined,
  );
  // The furthest wish, not the slide shown: the list may shrink below it, so use current for
  // display.
  const [reached, setReached] = useState(0);
  const [hidesPopup, setHidesPopup] = useState(false);
  // The flags count by being present, not by their value: a false one also means that a popup led
  // here, and the checkbox is shown.
  const isFromPopup = isBrumafell !== undefined || isFV0 !== undefined;
  // Limiting the position keeps it valid when steps vanish: at index 3 with two steps left, min(3,
  // 1) shows the second. Without steps it's -1, which selects no slide; the page shows its empty
  // state and the button becomes the closing one.
  const total = steps.length;
  // A dryer's steps change when it pauses.
  const current = Math.min(reached, total - 1);

  // The tick takes effect only here, so leaving the page another way doesn't hide the popup.
  function finish() {
    if (hidesPopup) dispatch(popupsSlice.actions.hidePopup(NotificationIds.COOK_ID.REMOTE_CONTROL_OF_MODAL));
    NavigationService.goBack();
  }

  // Counts on from the limited position, so after the list has shrunk the next tap moves on from
  // the slide that is visible.
  const buttonPrimary =
    current < total - 1
      ? { label: translate('GLOBALS.GENERAL.NEXT'), onPress: () => setReached(current + 1) }
      : { label: translate('GLOBALS.GENERAL.GOT_IT_2'), onPress: finish };
  // The key of each slide is its text, so a step that stays in a changed list keeps its slide,
  // provided that no two steps share a text.
  return (
    <PageFrame
      title={translate('REMOTE_CONTROL.TITLE')}
      subtitle={translate('REMOTE_CONTROL.WHY')}
      buttons={{ buttonPrimary }}
      status={total === 0 ? 'empty' : undefined}
      emptyState={{
        illustrationName: 'WIFI_UNAVAILABLE',
        title: translate('REMOTE_CONTROL.NO_STEPS_TITLE'),
        description: translate('REMOTE_CONTROL.NO_STEPS_DESCRIPTION'),
      }}
    >
      <Box gap={24}>
        <Pager
          pages={steps.map((step, index) => (
            <Slide
              key={step.text}
              step={step}
              caption={total > 1 ? translate('REMOTE_CONTROL.STEP', { number: index + 1, total }) : undefined}
            />
          ))}
          selectedIndex={current}
          onSelect={setReached}
        />
        {total > 1 && <DotsPagination sliderCount={total} selectedSliderIndex={current} />}
        {isFromPopup && (
          <Checkbox
            label={translate('GLOBALS.GENERAL.DONT_SHOW_THIS_MESSAGE_AGAIN')}
            isSelected={hidesPopup}
            onPress={setHidesPopup}
          />
        )}
      </Box>
    </PageFrame>
  );
}
