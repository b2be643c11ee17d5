/*
 * Creates an invitation and offers its link as a QR code, through the system's sharing or by
 * copying. The thunk writes the invitation, its loading and its error into the store, from where
 * this page reads them. The number of waiting requests comes from useFamily and decides both when
 * another invitation is created and whether a hint leads to the family's page.
 */
import { useEffect, useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Item } from '@/_shared/design-system/components/items/Item';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector, useThunkAppDispatch } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { clipboard } from '@/platform/clipboard/clipboard';
import { share } from '@/platform/share/share';
import { QrCode } from './components/QrCode';
import { invitationLink } from './model/invitationLink';
import { createInvitation } from './multiAccountThunks';
import { multiAccountSlice } from './state/multiAccountSlice';
import { useFamily } from './useFamily';

const { selectors } = multiAccountSlice;
/**
 * The side of the square in which the code is drawn, used for the code and its box alike.
 */
const SIDE = 264;

/** A new invitation, to be sent or to be scanned right here. */
export function ShareLinkFamilySharingScreen() {
  const dispatch = useThunkAppDispatch();
  const invitation = useAppSelector(selectors.getMultiAccountNewInvitation);
  const isLoading = useAppSelector(selectors.getCreateMultiAccountInvitationLoading);
  const hasFailed = useAppSelector((state) => !!selectors.getCreateMultiAccountInvitationError(state));
  const { requests } = useFamily();
  // The link that was copied, not a flag, so that it can be compared with the current one.
  const [copied, setCopied] = useState<string>();
  // Starts as false, so until the answer has come copying is the primary button and there is no
  // secondary one.
  const [canShare, setCanShare] = useState(false);
  // A dependency of the effect that creates invitations: going from 0 to 1 request dispatches it
  // again, and so does going back to 0.
  const count = requests.length;

  useEffect(() => {
    void share.isAvailable().then(setCanShare);
  }, []);

  // An invitation can be used once, so a new one is created when somebody has used it.
  useEffect(() => void dispatch(createInvitation()), [dispatch, count]);

  // Stays without a value until an invitation is in the store, which keeps the page loading and
  // the buttons hidden.
  const link = invitation && invitationLink(invitation.code);
  // The link may have been renewed since it was copied.
  const isCopied = copied === link;
  // Only a copy that succeeded is remembered. A failed one clears the value, and the label goes
  // back to offering the copy.
  const copy = async () => setCopied(link && (await clipboard.copy(link)) ? link : undefined);
  // Does nothing without a link. When sharing is rejected, the link is copied instead, so the
  // person still gets hold of it and sees that in the copy button.
  const send = () =>
    link &&
    share
      .content({
        title: translate('MULTI_ACCOUNT.SHARE_TITLE'),
        message: translate('MULTI_ACCOUNT.SHARE_MESSAGE'),
        url: link,
      })
      .catch((error: unknown) => {
        logger.warn('[invitation] not shared', error);
        return copy();
      });

  // Before the first link, copied and link are both undefined and thus equal, but the button isn't
  // shown then. It's one object for two places: secondary beside sharing, or primary with its
  // variant overridden where sharing isn't available.
  const copyButton = {
    variant: 'secondary',
    label: translate(isCopied ? 'MULTI_ACCOUNT.COPIED' : 'MULTI_ACCOUNT.COPY_LINK'),
    iconMonochromeName: isCopied ? 'icon.common.check' : undefined,
    onPress: () => void copy(),
    testID: 'copy-link',
  } as const;
  return (
    <PageFrame
      title={translate('MULTI_ACCOUNT.INVITE_TITLE')}
      subtitle={translate('MULTI_ACCOUNT.INVITE_SUBTITLE')}
      status={hasFailed ? 'failed' : isLoading || !link ? 'loading' : undefined}
      onRetry={() => void dispatch(createInvitation())}
      buttons={
        link && !hasFailed
          ? {
              buttonPrimary: canShare
                ? {
                    variant: 'primaryBrand',
                    label: translate('MULTI_ACCOUNT.SHARE_LINK'),
                    onPress: () => void send(),
                  }
                : { ...copyButton, variant: 'primaryBrand' },
              buttonSecondary: canShare ? copyButton : undefined,
            }
          : undefined
      }
    >
      {count > 0 && (
        <Item.Info
          title={translate('MULTI_ACCOUNT.SOMEBODY_WAITS', { user: requests[0]!.name })}
          leadingIcon={{ iconMonochromeName: 'icon.cross.multi-account' }}
          trailingAction={{
            iconMonochromeName: 'icon.common.chevron-right',
            onPress: () => NavigationService.navigate(Screen.FamilySharing),
          }}
          testID="waiting-request"
        />
      )}
      <Box
        alignItems="center"
        gap={12}
        padding={24}
        borderRadiusKey="kuv_sem_border_radius_lg"
        backgroundColor="#FFFFFF"
      >
        {link && <QrCode url={link} size={SIDE} width={SIDE} height={SIDE} />}
        <Typography variant="body_md_regular" textAlign="center">
          {translate('MULTI_ACCOUNT.SCAN_HINT')}
        </Typography>
      </Box>
      <Typography variant="body_sm_regular" textAlign="center">
        {translate('MULTI_ACCOUNT.VALIDITY')}
      </Typography>
    </PageFrame>
  );
}
