import { FileSystemService } from '@/app/frame/files/FileSystemService';

/**
 * Downloads the manual from the URL `filename`, saves it where the person chooses and resolves with that location, or undefined when they
 * cancel. The access token is only sent to the maker's cloud, not to other hosts.
 */
export function downloadPdf({ filename, lang }: { filename: string; lang?: string }): Promise<string | undefined> {
  const files = FileSystemService.getInstance();
  // Sanitized, as the language comes from the cloud and must not change the folder ("../").
  const name = ['Manual', lang?.replace(/[^\w-]/g, ''), Date.now()].filter(Boolean).join('-');
  return files.downloadResumable(filename, `${files.appDirs.DocumentDir}${name}.pdf`);
}

export const openPdfWithExternalApp = (path: string) => FileSystemService.getInstance().openFile(path);
