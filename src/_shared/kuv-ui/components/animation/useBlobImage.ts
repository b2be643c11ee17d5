import { useEffect, useState } from 'react';
import { loadFile, loadPicture, parseOnAndroid, type ParsedFile } from './loadMedia';

interface Media {
  petImage?: string;
  content?: string | ParsedFile;
}

const load = async (location: string, isFile: boolean, isParsed: boolean): Promise<Media> => {
  if (!isFile) return { petImage: await loadPicture(location) };
  const copy = await loadFile(location);
  return { content: isParsed ? await parseOnAndroid(copy) : copy };
};

/**
 * Downloads a picture, or with `isFile` any file. The result always belongs to the latest location: it's undefined
 * while that is loading or after a failure. `setContentToDownload` sets the location later.
 */
export function useBlobImage(
  location?: string,
  isFile = false,
  isParsed = false,
): Media & { setContentToDownload: (location: string) => void } {
  const [contentToDownload, setContentToDownload] = useState<string>();
  const [answer, setAnswer] = useState<Media & { target: string }>();
  const target = location || contentToDownload;

  useEffect(() => {
    if (!target) return;
    let isWanted = true;
    load(target, isFile, isParsed).then(
      (media) => isWanted && setAnswer({ target, ...media }),
      // The file service has already logged the error.
      () => undefined,
    );
    return () => {
      isWanted = false;
    };
  }, [target, isFile, isParsed]);

  const media = target && answer?.target === target ? answer : undefined;
  return { petImage: media?.petImage, content: media?.content, setContentToDownload };
}
