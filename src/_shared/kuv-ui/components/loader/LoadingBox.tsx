import { Box } from '@/_shared/design-system/components/Box';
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
  return (
    <Box
      minWidth={158}
      maxWidth={280}
      minHeight={158}
      borderRadius={10}
      alignItems="center"
      justifyContent="center"
      backgroundColorKey="kuv_sem_color_surface_containerLow"
    >
      <LoadingAnimation />
      {!!title && (
        <Typography variant="body_md_bold" textAlign="center" style={{ paddingHorizontal: 16, paddingBottom: 16 }}>
          {title}
        </Typography>
      )}
    </Box>
  );
}
