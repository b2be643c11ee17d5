/*
 * Shows the person's name and e-mail, a list of ways into the account's other screens, and the
 * sign-out. The list is built from plain row data, where a count taken from the store becomes the
 * label beside the title. Signing out takes one of two paths: with no warning due it dispatches
 * `logout` at once, otherwise it first opens a dialog with the warning's texts and waits for the
 * answer. The component keeps only the dialog's visibility itself; everything else about the
 * person is read from the store.
 */
import { useState } from 'react';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { Box } from '@/_shared/design-system/components/Box';
import { Avatar } from '@/_shared/design-system/components/badges/Avatar';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Remark } from '@/_shared/design-system/components/Remark';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { rootConfig } from '@/app/core/rootConfig';
import { countUnread } from '@/notifications/state/unreadAppliances';
import { memberRows } from '../family/model/familyRows';
import { multiAccountSlice } from '../family/state/multiAccountSlice';
import { openFamilySharing } from '../family/openFamilySharing';
import { authSlice } from '../state/authSlice';
import { signOutWarnings } from './signOutWarnings';
import { useMonogram } from './useMonogram';

/**
 * Taken off the service once when the module loads, so it's called without a receiver and has to
 * work without `this`.
 */
const { navigate } = NavigationService;

/** Who is signed in, with the ways to everything that is the person's and not an appliance's. */
export function ProfileScreen() {
  const dispatch = useAppDispatch();
  const me = useAppSelector(authSlice.selectors.userInfoData);
  // Before the person's data is there, both are empty strings. With a name, the name is the
  // heading and the e-mail stands below it; without one, the e-mail moves up and the second line
  // is left out.
  const { fullName = '', email = '' } = me ?? {};
  // Without the people who only want to join.
  const members = useAppSelector(
    (state) => memberRows(multiAccountSlice.selectors.getMultiAccountMyGroupInfo(state), me).length,
  );
  const unread = useAppSelector(countUnread);
  // Only the first warning that is due counts, so with two due the person is asked once, with the
  // first one's texts. It's looked up in the current state, so it can appear or disappear while
  // the screen is open.
  const warning = useAppSelector((state) => signOutWarnings.all().find(({ isDue }) => isDue(state)));
  // Takes effect only while there is a warning, since the dialog isn't rendered without one.
  const [isAsked, setIsAsked] = useState(false);
  const signOut = () => dispatch(authSlice.actions.logout());
  // The title is both the text key and React's list key, so no two rows may share one. Rows
  // without a count have no `value` property at all, which is why the rendering checks with `in`
  // before reading it. A count is hidden when it says nothing: 1 member or 0 unread give no label,
  // 3 give "3".
  const rows = [
    {
      title: 'MULTI_ACCOUNT.TITLE',
      icon: 'icon.cross.multi-account',
      value: members > 1 ? String(members) : undefined,
      // Unlike the other rows this one names no screen, but leaves the way there to
      // `openFamilySharing`. `void` drops its result, so the press handler returns nothing.
      open: () => void openFamilySharing(),
      testID: 'family-sharing',
    },
    {
      title: 'ASSISTANTS.TITLE',
      icon: 'icon.cross.microphone',
      open: () => navigate('LinkSmartHomeAssistant'),
      testID: 'assistants',
    },
    {
      title: 'REMOTE_MONITORING.TITLE',
      icon: 'icon.cross.desk-service',
      open: () => navigate('RemoteMonitoring'),
      testID: 'remote-monitoring',
    },
    {
      title: 'GENERAL_SETTINGS.NOTIFICATIONS',
      icon: 'icon.cross.notifications',
      value: unread > 0 ? String(unread) : undefined,
      open: () => navigate('NotificatinsSettings'),
      testID: 'notification-settings',
    },
    {
      title: 'GENERAL_SETTINGS.TITLE',
      icon: 'icon.cross.settings',
      open: () => navigate('GeneralSettings'),
      testID: 'general-settings',
    },
    {
      title: 'PROFILE.MY_DATA',
      icon: 'icon.cross.profile',
      // The name has to match the key under which `profile` registers the screen, which opens as a
      // modal.
      open: () => navigate('MyProfileView'),
      testID: 'my-data',
    },
  ] as const;
  return (
    <PageFrame title={translate('PROFILE.TITLE')}>
      <Box flexDirection="row" alignItems="center" gap={16}>
        <Avatar size="lg" {...useMonogram()} />
        <Box flex={1} gap={2}>
          <Typography variant="title_sm">{fullName || email}</Typography>
          {!!fullName && (
            <Typography variant="body_md_regular" colorKey="kuv_sem_color_onSurface_secondary" numberOfLines={1}>
              {email}
            </Typography>
          )}
        </Box>
      </Box>
      <List.Item>
        {rows.map(({ title, icon, open, testID, ...row }) => (
          <Item.Semantic
            key={title}
            title={translate(title)}
            leadingIcon={{ iconMonochromeName: icon }}
            feedback={'value' in row && row.value ? { label: row.value } : undefined}
            interactionType="navigation"
            onPress={open}
            testID={testID}
          />
        ))}
      </List.Item>
      <Box gap={16} testID="sign-out">
        <Item.Action
          title={translate('HUBS.HOME.SIGN_OUT')}
          iconMonochromeName="icon.cross.logout"
          onPress={() => (warning ? setIsAsked(true) : signOut())}
        />
      </Box>
      <Remark textAlign="center">{translate('PROFILE.VERSION', { version: rootConfig.appVersion })}</Remark>
      {warning && (
        <QuestionDialog
          isVisible={isAsked}
          title={translate(warning.title)}
          description={translate(warning.description)}
          button={{ label: translate('HUBS.HOME.SIGN_OUT'), variant: 'dangerPrimary' }}
          onAnswer={(isConfirmed) => {
            // Closed after either answer, so that a refusal leaves the person on this screen,
            // still signed in, and the next press asks again.
            setIsAsked(false);
            if (isConfirmed) signOut();
          }}
        />
      )}
    </PageFrame>
  );
}
