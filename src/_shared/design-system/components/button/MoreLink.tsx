import { translate } from '@/app/core/translate';
import { Box } from '../Box';
import { LinkButton } from './LinkButton';

interface MoreLinkProps {
  isUnfolded: boolean;
  onChange: (isUnfolded: boolean) => void;
  /** The key of its text while the rest is hidden. */
  label?: string;
}

/** Shows the rest of something, and hides it again. */
export const MoreLink = ({ isUnfolded, onChange, label = 'DS.GENERAL.SHOW_MORE' }: MoreLinkProps) => (
  <Box alignItems="flex-start">
    <LinkButton label={translate(isUnfolded ? 'DS.GENERAL.SHOW_LESS' : label)} onPress={() => onChange(!isUnfolded)} />
  </Box>
);
