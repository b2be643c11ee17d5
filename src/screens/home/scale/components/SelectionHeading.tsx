import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { Typography } from '@/_shared/design-system/components/Typography';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';

/** The title is hidden while scrolled, to make room for the search. */
export const SelectionHeading = ({ isScrolled }: { isScrolled: boolean }) => (
  <Box flexDirection="row" alignItems="center" minHeight={48} marginBottom={-16}>
    <Box flex={1}>
      <Typography variant={isScrolled ? 'title_md' : 'title_lg'} headingLevel={2}>
        {translate('HUBS.VIRTUAL_SCALE.SELECT_GARMENTS')}
      </Typography>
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
