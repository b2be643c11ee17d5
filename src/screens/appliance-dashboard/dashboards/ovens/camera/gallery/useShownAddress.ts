import { useEffect, useState } from 'react';
import { FileSystemService } from '@/app/frame/files/FileSystemService';

/** Resolves a file's path to a URI that an image can show. Undefined until then, and for a file that doesn't exist. */
export function useShownAddress(path: string | undefined) {
  const [shown, setShown] = useState<{ path: string; address: string }>();
  const isFile = !!path?.startsWith('file:');
  useEffect(() => {
    if (!path || !isFile) return;
    FileSystemService.getInstance()
      .getShownAddress(path)
      .then(
        (address) => setShown({ path, address }),
        () => {},
      );
  }, [path, isFile]);
  if (!isFile) return path;
  return shown?.path === path ? shown?.address : undefined;
}
