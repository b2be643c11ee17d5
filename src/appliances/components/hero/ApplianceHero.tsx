import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { applianceGround } from '@/_shared/design-system/model/applianceGround';
import { SpokenChange } from '@/app/core/Spoken';
import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';
import { lookOf } from '@/media/appliances/model/applianceDrawings';
import type { Portrait } from '@/media/appliances/model/Drawing';

interface ApplianceHeroProps extends Portrait {
  /** What the appliance does, in a few words. */
  status: string;
  /** The most important value, with its unit: "1h 24m", "21 °C". Undefined for an appliance that is offline. */
  figure?: string;
  /** What the figure means: "Ends at 14:30", "In the room". */
  caption?: string;
  /** The live connection is lost: animations stop, and the value is marked as possibly outdated. */
  isStale?: boolean;
  /** Replaces the drawing, for an appliance whose shape is itself a control. */
  drawing?: ReactNode;
  /** A narrow picture instead of the drawing. The texts are then placed beside it. */
  aside?: ReactNode;
  facts?: ReactNode;
  /** The main controls. */
  children?: ReactNode;
}

const DRAWING_SIZE = 176;

/** The top of every dashboard. `portraitOf` gives its type, state and variant. */
export function ApplianceHero(props: ApplianceHeroProps) {
  const { type, state, variant, status, figure, caption, isStale = false, aside, facts, children } = props;
  const tokens = useDesignSystem().componentTkn.applianceStatus;
  const isOffline = state === 'offline';
  const hasFigure = Boolean(figure) && !isOffline;
  const text = { color: tokens.kuv_comp_applianceStatus_text_primary, textAlign: aside ? 'auto' : 'center' } as const;

  const words = (
    <View style={aside ? styles.besideTexts : styles.texts}>
      <SpokenChange text={status}>
        <Typography {...text} variant={hasFigure ? 'body_md_bold' : 'title_md'} testID="phase">
          {status}
        </Typography>
      </SpokenChange>
      {hasFigure && (
        <Typography {...text} variant="title_lg" testID="figure">
          {isStale ? `~ ${figure}` : figure}
        </Typography>
      )}
      {hasFigure && caption ? (
        <Typography {...text} variant="body_sm_regular">
          {caption}
        </Typography>
      ) : null}
      {facts && <View style={styles.facts}>{facts}</View>}
    </View>
  );

  return (
    <Box
      backgroundColor={applianceGround(tokens, isOffline ? 'base' : lookOf(type, variant).family)}
      borderRadiusKey="kuv_sem_border_radius_xl"
      style={[styles.hero, !!aside && styles.wide]}
    >
      {aside ? (
        <View style={styles.beside}>
          {words}
          {aside}
        </View>
      ) : (
        <>
          {props.drawing ?? (
            <View>
              <View style={styles.halo} />
              <ApplianceDrawing type={type} state={state} variant={variant} size={DRAWING_SIZE} isStill={isStale} />
            </View>
          )}
          {words}
        </>
      )}
      {children}
    </Box>
  );
}

const styles = StyleSheet.create({
  hero: { alignItems: 'center', gap: 12, padding: 20, overflow: 'hidden' },
  halo: {
    position: 'absolute',
    top: -8,
    right: -8,
    bottom: -8,
    left: -8,
    borderRadius: DRAWING_SIZE,
    backgroundColor: 'rgba(255, 255, 255, 0.4)',
  },
  wide: { alignItems: 'stretch', padding: 16 },
  beside: { flexDirection: 'row', alignItems: 'center' },
  besideTexts: { flex: 1, paddingStart: 4 },
  facts: { gap: 4, marginTop: 16 },
  texts: { alignItems: 'center', marginTop: 4 },
});
