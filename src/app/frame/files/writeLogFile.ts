/*
 * Writes a text into the person's document folder, which the session's end deletes.
 */
import { FileSystemService } from './FileSystemService';

export async function writeLogFile(name: string, text: string) {
  const files = FileSystemService.getInstance();
  await files.writeFile(files.appDirs.DocumentDir + name, text);
  return true;
}
