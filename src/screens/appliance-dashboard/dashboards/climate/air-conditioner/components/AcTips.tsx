import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { useTutorials } from '@/app/frame/tutorials/useTutorials';
import type { AcTutorialsType } from '../../tutorials/AcTutorialsType';

const Tutorials = lazyPart('ACTutorials', async () => (await import('../../tutorials/ACTutorials')).ACTutorials);

/** A page's tutorial, shown while the page is focused. Its code isn't loaded if the person has already seen it. */
export function AcTips({ type }: { type: AcTutorialsType }) {
  const isFocused = useIsFocused();
  const [isVisible, setIsVisible] = useState(true);
  if (useTutorials().isTutorialAlreadySeenByUser(`AC_${type}`)) return null;
  return <Tutorials type={type} isVisible={isVisible && isFocused} setIsVisible={setIsVisible} />;
}
