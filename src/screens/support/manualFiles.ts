import { FileSystemService } from '@/app/frame/files/FileSystemService';

/**
 * Downloads the manual at the address `filename`, saves it where the person wants it and tells where that is. A host
 * outside the maker's cloud learns no token.
 */
export function downloadPdf({ filename, lang }: { filename: string; lang?: string }): Promise<string> {
  const files = FileSystemService.getInstance();
  // The language comes from the cloud, and must not lead into another folder.
  const name = ['Manual', lang?.replace(/[^\w-]/g, ''), Date.now()].filter(Boolean).join('-');
  return files.downloadResumable(filename, `${files.appDirs.DocumentDir}${name}.pdf`);
}

export const openPdfWithExternalApp = (path: string) => FileSystemService.getInstance().openFile(path);
