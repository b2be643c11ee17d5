/*
 * Turns the ways to get assistance into a wrapping row: an optional hint about local contacts,
 * then up to two link buttons.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { Typography } from '@/_shared/design-system/components/Typography';
import { callNumber } from '@/app/core/callNumber';
import { openAddress } from '@/app/core/openAddress';
import { translate } from '@/app/core/translate';
import type { WaysToAssistance } from '../../model/waysToAssistance';

/** Call and write, for whoever can't mend the fault. */
export function AssistanceLinks({ isLocal, phones: [phone], link }: WaysToAssistance) {
  // Only the first phone number is used. A missing number or link adds an empty array, so the list
  // holds no gaps: a phone without a link gives one entry.
  const links = [
    ...(phone ? [{ label: translate('PROBLEM_ANALYSIS.CALL', { phone }), onPress: () => callNumber(phone) }] : []),
    ...(link ? [{ label: translate('SUPPORT.CONTACTS.WRITE'), onPress: () => void openAddress(link) }] : []),
  ];
  // The untransformed label is the React key, so the two labels must differ in each language.
  return (
    <Box flexDirection="row" flexWrap="wrap" justifyContent="center" gap={24}>
      {isLocal && (
        <Typography variant="body_md_bold" textAlign="center">
          {translate('AC.TROUBLESHOOTING.CONTACT_LOCAL')}
        </Typography>
      )}
      {links.map(({ label, onPress }) => (
        <LinkButton key={label} label={label.toUpperCase()} onPress={onPress} />
      ))}
    </Box>
  );
}
