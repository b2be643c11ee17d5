/*
 * Introduces family sharing with a few cards and offers two ways on: to start or to join by
 * scanning. Both buttons take the same step, which notes in the storage that the person has been
 * welcomed and then replaces this screen, so that going back doesn't lead here again.
 */
import { ExplainedPage } from '@/_shared/blocks/explained-page/ExplainedPage';
import { Cards } from '@/_shared/design-system/components/cards/Cards';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { storage } from '@/platform/storage/storage';
import { WELCOMED_KEY } from './model/welcomed';

/**
 * Each name is part of two text keys, such as 'MULTI_ACCOUNT.WELCOME.TOGETHER_TITLE' and the same
 * with '_DESCRIPTION', so a new card needs both texts. It's the list key too and has to be unique.
 */
const cards = [
  { name: 'TOGETHER', illustrationName: 'WELCOME' },
  { name: 'OWN_ACCOUNT', illustrationName: 'PASSWORD' },
  { name: 'IN_CHARGE', illustrationName: 'SUCCESS' },
] as const;

/** Says what family sharing is about, before the first look at one's own. */
export function CreateFamilySharingScreen() {
  // Doesn't wait for the storage, and swallows its failure: at worst the note is missing, but the
  // person still gets on.
  const goOn = (route: 'FamilySharing' | 'ScanQrFamilySharing') => {
    void storage.setItem(WELCOMED_KEY, 'true').catch(() => {});
    NavigationService.replace(route);
  };
  return (
    <ExplainedPage
      title={translate('MULTI_ACCOUNT.WELCOME_TITLE')}
      subtitle={translate('MULTI_ACCOUNT.WELCOME_SUBTITLE')}
      information={{
        title: translate('MULTI_ACCOUNT.HOW_SHARING_FAMILY_WORKS'),
        description: translate('MULTI_ACCOUNT.WELCOME_MESSAGE_DESCRIPTION'),
      }}
      buttons={{
        buttonPrimary: {
          variant: 'primaryBrand',
          label: translate('MULTI_ACCOUNT.START'),
          onPress: () => goOn(Screen.FamilySharing),
          testID: 'start-sharing',
        },
        buttonGhost: {
          label: translate('MULTI_ACCOUNT.JOIN'),
          onPress: () => goOn('ScanQrFamilySharing'),
        },
      }}
    >
      {cards.map(({ name, illustrationName }) => (
        <Cards.Feature
          key={name}
          illustrationName={illustrationName}
          title={translate(`MULTI_ACCOUNT.WELCOME.${name}_TITLE`)}
          description={translate(`MULTI_ACCOUNT.WELCOME.${name}_DESCRIPTION`)}
        />
      ))}
    </ExplainedPage>
  );
}
