/*
 * Introduces an invitation by naming its sender as well as the data allows, followed by a
 * description of what is offered.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Illustration } from '@/_shared/design-system/components/icon/Illustration';
import { Remark } from '@/_shared/design-system/components/Remark';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { SharingInvitation } from '@/account/model/SharingGroup';
import { translate } from '@/app/core/translate';

/** Who invites the person, and into what. */
export function FamilySharingNotification({ invitation }: { invitation: SharingInvitation }) {
  // A sender may be missing altogether or lack either value. The title takes the name, then the
  // email, then a general word for somebody. The email gets its own line only beside a name, since
  // otherwise it already stands in the title.
  const { name = '', email = '' } = invitation.from ?? {};
  return (
    <Box alignItems="center" gap={16} paddingVertical={32}>
      <Illustration name="WELCOME" size="xl" />
      <Box gap={8} paddingHorizontal={8}>
        <Typography variant="title_md" textAlign="center" headingLevel={2}>
          {translate('MULTI_ACCOUNT.INVITATION_TITLE', { name: name || email || translate('NOTICES.FAMILY.SOMEBODY') })}
        </Typography>
        {!!name && <Remark textAlign="center">{email}</Remark>}
        <Typography variant="body_md_regular" textAlign="center">
          {translate('MULTI_ACCOUNT.INVITATION_DESCRIPTION')}
        </Typography>
      </Box>
    </Box>
  );
}
