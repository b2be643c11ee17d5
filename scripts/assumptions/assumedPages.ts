/**
 * Lists the web addresses that the maker has to serve, each with its method, the file that builds
 * it and what the app expects of it. The addresses come from the app's own configuration, called
 * with names in capitals in place of real values, so they follow changes of the paths there. The
 * refrigerator's policy is the exception: its path is written out here.
 */
const CRM = 'EXPO_PUBLIC_CRM_URL/';
const DASHBOARDS = 'src/screens/appliance-dashboard/dashboards';

/** The maker's pages that the app opens, and the address that takes changes of an account. */
export async function assumedPages(accountFields: readonly string[]) {
  const { env } = await import('@/app/core/rootConfig');
  const { getSfConfig } = await import('@/account/model/sfConfig');
  const crm = await getSfConfig();
  // Puts the variable's name in place of the configured address. An address that doesn't contain
  // it is shown as it is.
  const shown = (address: string) => address.replace(env.CRM_URL, CRM);
  return [
    '',
    `GET ${shown(crm.myProfileURL('TOKEN'))}   (src/account/model/sfConfig.ts)`,
    '  The page "My data": shows and changes what the maker knows of the person. It has to offer deleting the account,',
    '  or the stores refuse the app. The token comes in the fragment, which the page reads by a script.',
    '',
    `GET ${shown(crm.dosivantSubscriptionURL('TOKEN', 'SALESFORCE_ID', 'SUBSCRIPTION_NUMBER'))}   (src/account/model/sfConfig.ts)`,
    '  The page of one subscription to detergent, with the same token.',
    '',
    `GET ${CRM}refrigerator-privacy   (${DASHBOARDS}/refrigerators/proactive/consent/PolicyLink.tsx)`,
    '  The privacy policy for what a refrigerator learns about habits. It gets no token.',
    '',
    `PATCH ${shown(crm.updateSfUserURL('PERSON_ACCOUNT_ID'))}   (src/account/model/sfConfig.ts)`,
    '  Changes the account, with the same token as the bearer token. Only the status of the answer is read.',
    `  sends some of ${accountFields.join(', ')}`,
  ];
}
