import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';

/** The title is hidden while scrolled, to make room for the search. */
export const SelectionHeading = ({ isScrolled }: { isScrolled: boolean }) => (
  <Box flexDirection="row" alignItems="center" minHeight={48} marginBottom={-16}>
    <Box flex={1}>
      <SectionTitle variant={isScrolled ? 'title_md' : 'title_lg'}>
        {translate('HUBS.VIRTUAL_SCALE.SELECT_GARMENTS')}
      </SectionTitle>
    </Box>
    {isScrolled && (
      <Button.Icon
        iconMonochromeName="icon.common.search"
        accessibilityLabel={translate('HUBS.VIRTUAL_SCALE.SEARCH')}
        onPress={() => NavigationService.navigate('HubGarmentSearch')}
      />
    )}
  </Box>
);
