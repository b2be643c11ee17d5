import { StyleSheet, View } from 'react-native';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { Typography } from '@/_shared/design-system/components/Typography';
import { LogoMark } from '@/generated/icons/logo';

const LoadingAnimation = lazyPart(
  'LoadingAnimation',
  async () => (await import('../animation/LoadingAnimation')).LoadingAnimation,
  LogoMark,
);

/** The sign of the app, with something going on around it, and perhaps a word on what that is. */
export function LoadingBox({ title }: { title?: string }) {
  const { colors } = useDesignSystem().semanticTkn;
  return (
    <View style={[styles.box, { backgroundColor: colors.kuv_sem_color_surface_containerLow }]}>
      <LoadingAnimation />
      {!!title && (
        <Typography variant="body_md_bold" textAlign="center" style={styles.title}>
          {title}
        </Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    minWidth: 158,
    maxWidth: 280,
    minHeight: 158,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { paddingHorizontal: 16, paddingBottom: 16 },
});
