import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Illustration } from '@/_shared/design-system/components/icon/Illustration';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { SharingInvitation } from '@/account/model/SharingGroup';
import { translate } from '@/app/core/translate';

/** Who invites the person, and into what. */
export function FamilySharingNotification({ invitation }: { invitation: SharingInvitation }) {
  const { colors } = useDesignSystem().semanticTkn;
  const { name = '', email = '' } = invitation.from ?? {};
  return (
    <Box alignItems="center" gap={16} paddingVertical={32}>
      <Illustration name="WELCOME" size="xl" />
      <Box gap={8} paddingHorizontal={8}>
        <Typography variant="title_md" textAlign="center" headingLevel={2}>
          {translate('MULTI_ACCOUNT.INVITATION_TITLE', { name: name || email || translate('NOTICES.FAMILY.SOMEBODY') })}
        </Typography>
        {!!name && (
          <Typography variant="body_sm_regular" textAlign="center" color={colors.kuv_sem_color_onSurface_secondary}>
            {email}
          </Typography>
        )}
        <Typography variant="body_md_regular" textAlign="center">
          {translate('MULTI_ACCOUNT.INVITATION_DESCRIPTION')}
        </Typography>
      </Box>
    </Box>
  );
}
