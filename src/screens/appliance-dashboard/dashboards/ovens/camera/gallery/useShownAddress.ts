import { useEffect, useState } from 'react';
import { FileSystemService } from '@/app/frame/files/FileSystemService';

/** The address by which a view shows a picture, once it's known; nothing for a file that has gone. */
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
