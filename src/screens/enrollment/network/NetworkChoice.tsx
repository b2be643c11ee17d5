/*
 * Shows the networks to choose from, in one of three states: placeholder rows during the search, a
 * message if nothing can be listed, or the rows themselves. It keeps no state and starts no
 * search; the caller passes the networks in and gets the chosen name through onChoose.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { SkeletonRow } from '@/_shared/design-system/components/layout/SkeletonRow';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { translate } from '@/app/core/translate';
import { EnrollmentPage } from '../components/EnrollmentPage';
import { button, pageTexts } from '../components/pageTexts';
import type { ListedNetwork } from '../model/networks';
import { networkChoices, WifiSignalImage } from '../model/networks';

interface NetworkChoiceProps {
  /** Undefined during the search. */
  networks: readonly ListedNetwork[] | undefined;
  description: string;
  /** Called without a name for "other network". */
  onChoose: (name?: string) => void;
}

/** The list of available networks. */
export function NetworkChoice({ networks, description, onChoose }: NetworkChoiceProps) {
  // Undefined has to stay undefined, as an empty list means that the search found nothing. "Home"
  // at -70, "Guest" at -60 and "Home" at -50 become "Home" with the high icon and "Guest" with the
  // middle one. As names are unique after this, they can be the keys of the rows. If all networks
  // are hidden, the list is empty and the message appears.
  const choices = networks && networkChoices(networks);
  return (
    <EnrollmentPage
      title={translate('ENROLLMENT_COMMON.NETWORKS.TITLE')}
      description={description}
      stage="network"
      secondary={button('ENROLLMENT_COMMON.NETWORKS.OTHER', onChoose)}
    >
      {!choices && ['first', 'second', 'third'].map((row) => <SkeletonRow key={row} />)}
      {choices?.length === 0 && (
        <EmptyState illustrationName="WIFI_UNAVAILABLE" {...pageTexts('ENROLLMENT_COMMON.NETWORKS.NONE')} />
      )}
      {!!choices?.length && (
        <List.Item>
          {choices.map(({ name, strength }) => (
            <Item.Semantic
              key={name}
              title={name}
              interactionType="navigation"
              leadingIcon={{ iconMonochromeName: WifiSignalImage(strength) }}
              onPress={() => onChoose(name)}
            />
          ))}
        </List.Item>
      )}
    </EnrollmentPage>
  );
}
