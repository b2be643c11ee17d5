/*
 * Shows a single photo or film on its own page, with the buttons that act on it. Both pages read
 * the medium from the route's parameters and pass these on to a common frame. Nothing here selects
 * the medium, so that has to happen before the page opens. The film's page also remembers whether
 * playing has failed.
 */
import { useState, type ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { DefaultHeader } from '@/_shared/kuv-ui/components/headers/DefaultHeader';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { Video } from '@/platform/video/Video';
import type { MediumParams } from '../model/routes';
import { ActionButtons } from './ActionButtons';
import { RetentionNote } from './RetentionNote';
import { useSelection } from './useSelection';
import { useShownAddress } from './useShownAddress';

/** Keeps the medium selected while its page is open, as the buttons act on the selection. */
function MediumPage({ formattedDate, time = '', children }: MediumParams & { children: ReactNode }) {
  // The hook clears the selection on unmounting too, which covers ways out that don't use the
  // header's back button.
  const { clear } = useSelection();
  // Clears the selection before navigating, so it is already empty when the previous page comes
  // back.
  function leave() {
    clear();
    NavigationService.goBack();
  }
  return (
    <Box flex={1} backgroundColorKey="kuv_sem_color_surface_low">
      <DefaultHeader
        back
        title={formattedDate ?? translate('GLOBALS.GENERAL.DETAILS')}
        subtitle={time}
        subtitleStyle={{ color: colors.mineShaft }}
        leftAction={leave}
        rightComponent={<Box width={44} />}
      />
      <Box flex={1} justifyContent="center">
        {children}
      </Box>
      <ActionButtons onDelete={NavigationService.goBack} />
    </Box>
  );
}

export function PhotoDetails() {
  const { params } = useKuvRoute<'PhotoDetails'>();
  // A local photo has no address during the first render, so the picture starts without a source
  // and gets it once the path is resolved.
  const uri = useShownAddress(params.path);
  return (
    <MediumPage {...params}>
      <Picture source={{ uri }} resizeMode="contain" backgroundColorKey="kuv_sem_color_surface_low" testID="photo" />
    </MediumPage>
  );
}

export function VideoDetails() {
  const { params } = useKuvRoute<'VideoDetails'>();
  // While this is true, the player is replaced by the failure message and so unmounted. A retry
  // sets it to false, which mounts a new player that starts afresh.
  const [hasFailed, setHasFailed] = useState(false);
  return (
    <MediumPage {...params}>
      {hasFailed ? (
        <PageStatus status="failed" onRetry={() => setHasFailed(false)} />
      ) : (
        <Box width="100%" maxWidth={960} alignSelf="center">
          <Video
            address={params.videoUri ?? ''}
            title={translate('APP_GALLERY.TILE.TIMELAPSE', { time: params.time ?? '' })}
            playsAtOnce
            onFailure={() => setHasFailed(true)}
          />
          <RetentionNote />
        </Box>
      )}
    </MediumPage>
  );
}
