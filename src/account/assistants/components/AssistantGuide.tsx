/*
 * Renders the page that explains in three numbered steps how one assistant is linked, with a
 * single primary button at the foot. The assistant's key selects its name and picture from the
 * assistants table, while the slice says whether it is linked and whether a request has failed.
 * That link state decides both the subtitle and the button: linking dispatches to the slice, and
 * an assistant that is already linked leads to the sample commands instead.
 */
import { Image } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { Item } from '@/_shared/design-system/components/items/Item';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAssetPicture } from '@/_shared/blocks/pictures/useAssetPicture';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { Notice } from '@/account/components/Notice';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useAssets } from '@/app/frame/utils/useAssets';
import { assistants, type Assistant } from '../model/assistants';
import { assistantsSlice } from '../state/assistantsSlice';

const { actions, selectors } = assistantsSlice;
/**
 * Both the order on the page and the stem of each key. 'FIND' comes first, so it is labelled "1"
 * and uses ASSISTANTS.STEPS.FIND for its picture, plus FIND_TITLE and FIND_DESCRIPTION for its
 * texts. A further step needs a row in pictures.ts and both texts.
 */
const steps = ['FIND', 'ALLOW', 'SPEAK'] as const;

interface GuideStepProps {
  step: (typeof steps)[number];
  label: string;
  /** The assistant's. */
  name: string;
}

/**
 * A component of its own, so that the picture hook runs once per step instead of inside the loop
 * of the page.
 */
function GuideStep({ step, label, name }: GuideStepProps) {
  return (
    <Box gap={12}>
      <Picture source={useAssetPicture(`ASSISTANTS.STEPS.${step}`)} height={176} borderRadius={12} />
      <Item.Step
        step={{ label }}
        title={translate(`ASSISTANTS.STEPS.${step}_TITLE`, { name })}
        description={translate(`ASSISTANTS.STEPS.${step}_DESCRIPTION`, { name })}
      />
    </Box>
  );
}

/** How an assistant is linked, and the button that begins it. */
export function AssistantGuide({ assistant }: { assistant: Assistant }) {
  const dispatch = useAppDispatch();
  // False as well while the list hasn't been loaded, so until then the page offers to link.
  const isLinked = useAppSelector((state) => selectors.isLinked(state, assistant));
  // One flag for the whole slice, not one per assistant. Dispatching link clears it, which takes
  // the notice away while the new try runs.
  const hasFailed = useAppSelector(selectors.hasFailed);
  const isLoading = useLoader('linkSmartHome');
  const { getAsset } = useAssets();
  const { name, asset } = assistants[assistant];
  // Undefined when the asset isn't there; the page then leaves the image out and keeps the rest.
  const picture = getAsset(asset)?.assetPath;
  return (
    <PageFrame
      title={name}
      subtitle={translate(isLinked ? 'ASSISTANTS.IS_LINKED' : 'ASSISTANTS.GUIDE_SUBTITLE', { name })}
      buttons={{
        buttonPrimary: isLinked
          ? {
              variant: 'primaryBrand',
              label: translate('ASSISTANTS.SHOWCASE_TITLE'),
              onPress: () => NavigationService.navigate('ShowcaseSmartApplianceCommands'),
            }
          : {
              variant: 'primaryBrand',
              label: translate('ASSISTANTS.LINK', { name }),
              isLoading,
              onPress: () => dispatch(actions.link(assistant)),
              testID: 'link-assistant',
            },
      }}
    >
      {hasFailed && <Notice text={translate('ASSISTANTS.FAILED')} />}
      {!!picture && <Image source={{ uri: picture }} resizeMode="contain" style={{ width: '100%', height: 96 }} />}
      <Box gap={24}>
        {steps.map((step, index) => (
          <GuideStep key={step} step={step} label={String(index + 1)} name={name} />
        ))}
      </Box>
    </PageFrame>
  );
}
