import type { ReactNode } from 'react';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { translate } from '@/app/core/translate';
import type { IllustrationName } from '@/media/icons/model/illustrations';
import type { Permission } from '@/platform/permissions/types';
import { systemSettings } from '@/platform/settings/systemSettings';
import { usePermission } from '../usePermission';

interface PermissionGateProps {
  permission: Permission;
  /** What the permission is needed for, as a sentence. */
  reason: string;
  /** With an illustration it fills a page; without one it's a card. */
  illustrationName?: IllustrationName;
  children: ReactNode;
}

/**
 * Renders its children once the permission is granted. Before the system asks, it gives the reason; after a refusal it
 * says what isn't possible, and offers to open the settings.
 */
export function PermissionGate({ permission, reason, illustrationName, children }: PermissionGateProps) {
  const { state, ask } = usePermission(permission);
  if (state === undefined) return null;
  if (state === 'granted') return children;
  const name = translate(`PERMISSIONS.NAMES.${permission}`);
  const look = { illustrationName, variant: illustrationName ? 'page' : 'section' } as const;
  if (state === 'askable') {
    const button = { label: translate('GLOBALS.GENERAL.CONTINUE'), onPress: ask };
    return (
      <EmptyState {...look} title={translate('PERMISSIONS.ASK.TITLE', { name })} description={reason} button={button} />
    );
  }
  const way = translate(systemSettings.canOpen ? 'PERMISSIONS.REFUSED.IN_SETTINGS' : 'PERMISSIONS.REFUSED.IN_BROWSER');
  return (
    <EmptyState
      {...look}
      title={translate('PERMISSIONS.REFUSED.TITLE', { name })}
      description={`${reason} ${way}`}
      button={
        systemSettings.canOpen
          ? { label: translate('GLOBALS.GENERAL.GO_TO_MY_SETTINGS'), onPress: () => void systemSettings.open('app') }
          : undefined
      }
    />
  );
}
