/*
 * Collects a country and two consents, and sends them with the payloads that came as route
 * parameters. The answers stay in local state until the button is pressed; integrateData then does
 * the work, and a rejection becomes a notice on the page. The button is disabled until the country
 * and both answers are there. Links to the terms come from the application profile, which is why
 * the form stands inside NeedsProfile.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import { openAddress } from '@/app/core/openAddress';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { LogoMark } from '@/generated/icons/logo';
import { AccountPage } from '../components/AccountPage';
import { RadioRow } from '../components/RadioRow';
import { CountryField } from '../components/CountryField';
import { NeedsProfile } from '../components/NeedsProfile';
import { Notice } from '../components/Notice';
import { authSlice } from '../state/authSlice';
import { integrateData } from './integrateData';
import { useDropdownCountries } from './useDropdownCountries';
import { NOTICE, useScrollToField } from './useScrollToField';

/**
 * The names are also the keys in `given` and in what integrateData receives, so they have to
 * change together.
 */
const questions = [
  { name: 'marketing', textKey: 'CIAM.DATA_INTEGRATION.MARKETING' },
  { name: 'privacyThirdParties', textKey: 'CIAM.DATA_INTEGRATION.PRIVACY_THIRD_PARTIES' },
] as const;

/**
 * No is an answer too: false differs from undefined, which stands for a question still open.
 */
const answers = [
  { value: true, textKey: 'CIAM.DATA_INTEGRATION.YES' },
  { value: false, textKey: 'CIAM.DATA_INTEGRATION.NO' },
];

/**
 * The names are the keys under which the profile's policies are looked up.
 */
const documents = [
  { name: 'termsAndCondition', textKey: 'CIAM.DATA_INTEGRATION.TERMS' },
  { name: 'eula', textKey: 'CIAM.DATA_INTEGRATION.EULA' },
] as const;

function DataIntegrationForm() {
  const dispatch = useAppDispatch();
  const policies = useAppSelector(authSlice.selectors.getApplicationProfile)?.policies;
  const { updateAuthDataPayload, userInfoDataPayload } = useKuvRoute<'DataIntegration'>().params;
  const { dropdownCountries, setDropdownCountries, countryCode } = useDropdownCountries();
  // Starts empty, so neither Yes nor No is preselected and the person has to decide on both.
  const [given, setGiven] = useState<{ marketing?: boolean; privacyThirdParties?: boolean }>({});
  const [isLoading, setIsLoading] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  // A ref, since it changes at once. Two quick taps can run in the same render, where both would
  // still see isLoading as false, and the data would be sent twice.
  const isSent = useRef(false);
  // After a failure the notice becomes the target to scroll to, as it stands at the end of a page
  // that may be longer than the display.
  const { scrollRef, fieldRef } = useScrollToField(hasFailed ? NOTICE : undefined);
  const { marketing, privacyThirdParties } = given;

  const send = async () => {
    // The answers are compared with undefined rather than tested for truth. With `!marketing`, a
    // person who chose No could never send the form.
    if (isSent.current || marketing === undefined || privacyThirdParties === undefined || !userInfoDataPayload) return;
    isSent.current = true;
    setIsLoading(true);
    // Removes the old notice during a new attempt, and lets a second failure count as a change
    // again for the scrolling.
    setHasFailed(false);
    await dispatch(
      integrateData(
        { country: countryCode, marketing, privacyThirdParties },
        userInfoDataPayload,
        updateAuthDataPayload,
      ),
    ).catch((error: unknown) => {
      // Handling the rejection here lets the lines below run after a failure too. Otherwise isSent
      // would stay true, and each further attempt would return at the top.
      logger.error('[error DataIntegration]', error);
      setHasFailed(true);
    });
    isSent.current = false;
    setIsLoading(false);
  };

  return (
    <AccountPage
      picture={
        <Box alignItems="center">
          <LogoMark width={62} height={62} accessibilityLabel="Kuv" />
        </Box>
      }
      title={translate('CIAM.DATA_INTEGRATION.TITLE')}
      subtitle={translate('CIAM.DATA_INTEGRATION.SUBTITLE')}
      scrollRef={scrollRef}
      buttons={{
        buttonPrimary: {
          variant: 'primaryNeutral',
          label: translate('CIAM.DATA_INTEGRATION.SUBMIT'),
          onPress: () => void send(),
          isDisabled: !countryCode || marketing === undefined || privacyThirdParties === undefined,
          isLoading,
        },
      }}
    >
      <CountryField countries={dropdownCountries} onChange={setDropdownCountries} />
      {questions.map(({ name, textKey }) => (
        <Box key={name} gap={8} accessibilityRole="radiogroup" accessibilityLabel={translate(textKey)}>
          <Typography variant="body_md_bold">{translate(textKey)}</Typography>
          <Box flexDirection="row" gap={8}>
            {answers.map((answer) => (
              <Box key={answer.textKey} flex={1}>
                <RadioRow
                  label={translate(answer.textKey)}
                  isChosen={given[name] === answer.value}
                  onPress={() => setGiven({ ...given, [name]: answer.value })}
                />
              </Box>
            ))}
          </Box>
        </Box>
      ))}
      <Box gap={8}>
        <Typography variant="body_sm_regular">{translate('CIAM.DATA_INTEGRATION.ACCEPTANCE')}</Typography>
        <Box flexDirection="row" flexWrap="wrap" gap={16}>
          {documents.map(({ name, textKey }) => {
            // A document without an address, or a profile without policies, yields no link instead
            // of one that leads nowhere.
            const address = policies?.[name]?.url;
            return (
              address && <LinkButton key={name} label={translate(textKey)} onPress={() => void openAddress(address)} />
            );
          })}
        </Box>
      </Box>
      {hasFailed && (
        <View ref={fieldRef(NOTICE)}>
          <Notice text={translate('CIAM.DATA_INTEGRATION.FAILED')} />
        </View>
      )}
    </AccountPage>
  );
}

/** Asks a person, once, for what their account lacks, before the app opens. */
export function DataIntegrationScreen() {
  // The form is a component of its own, so its hooks run when NeedsProfile renders its children
  // and not with this screen. Its state begins there as well.
  return (
    <NeedsProfile title={translate('CIAM.DATA_INTEGRATION.TITLE')}>
      <DataIntegrationForm />
    </NeedsProfile>
  );
}
