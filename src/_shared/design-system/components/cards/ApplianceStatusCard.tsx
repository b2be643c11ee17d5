/*
 * Shows what an appliance is doing on a gradient that starts in the colour of its family. There
 * are three forms: an empty state that replaces everything, an offline card with dashes for the
 * value, and the usual card with title, value, status and picture. CardFrame makes it a button if
 * `onPress` is given.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { applianceGround, type ApplianceFamily } from '../../model/applianceGround';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { LinearGradientBox } from '../layout/LinearGradientBox';
import { EmptyState, type EmptyStateProps } from '../page/EmptyState';
import { Typography } from '../Typography';
import { CardFrame } from './CardFrame';

interface ApplianceStatusCardProps {
  /** Determines the card's colour. */
  family?: ApplianceFamily;
  title?: string;
  /** What the appliance is doing. */
  status?: string;
  /** The one figure that matters, such as the time left. */
  value?: string;
  /** Its picture. */
  picture?: ReactNode;
  /** The appliance can't be reached, so no value is shown. */
  isOffline?: boolean;
  /** Replaces all other content. */
  emptyState?: EmptyStateProps;
  onPress?: () => void;
}

/** The state of an appliance at a glance, in the colour of its family. */
export function ApplianceStatusCard(props: ApplianceStatusCardProps) {
  const { family = 'base', title, status, value, picture, isOffline = false, emptyState, onPress } = props;
  const { semanticTkn, componentTkn } = useDesignSystem();
  const { applianceStatus } = componentTkn;
  const { kuv_comp_applianceStatus_text_primary: color, kuv_comp_applianceStatus_text_muted: muted } = applianceStatus;
  // An offline oven gets the ground of 'base' rather than that of 'oven', and so does an empty
  // state. `||` binds more tightly than `?`, so both conditions are tested before the choice.
  const ground = applianceGround(applianceStatus, isOffline || emptyState ? 'base' : family);
  // Set on the frame and again on the row inside, so that the row is tall enough to push the title
  // to the top, and the status and picture to the foot.
  const minHeight = applianceStatus.kuv_comp_applianceStatus_minHeight;
  // The empty state is tested first, so with it an offline card shows no dashes. A value passed
  // while offline, such as '1:25', is left out. The dashes are hidden from screen readers, for
  // which `status` has to say that the appliance is offline.
  return (
    <CardFrame borderRadiusKey="kuv_sem_border_radius_lg" minHeight={minHeight} onPress={onPress}>
      <LinearGradientBox flexGrow={1} colors={[ground, semanticTkn.colors.kuv_sem_color_surface_containerLow]}>
        {emptyState ? (
          <EmptyState variant="page" {...emptyState} />
        ) : (
          <Box width="100%" minHeight={minHeight} flexDirection="row" gap={12} padding={16}>
            <Box flex={1} justifyContent="space-between" gap={12}>
              <Typography variant="title_xs" color={color}>
                {title}
              </Typography>
              <Box>
                {!!value && !isOffline && (
                  <Typography variant="title_lg" color={color}>
                    {value}
                  </Typography>
                )}
                {isOffline && (
                  <View aria-hidden>
                    <Typography variant="title_lg" color={muted}>
                      --
                    </Typography>
                  </View>
                )}
                <Typography variant="body_md_regular" color={color}>
                  {status}
                </Typography>
              </Box>
            </Box>
            {picture && <Box justifyContent="flex-end">{picture}</Box>}
          </Box>
        )}
      </LinearGradientBox>
    </CardFrame>
  );
}

ApplianceStatusCard.displayName = 'Cards.ApplianceStatus';
