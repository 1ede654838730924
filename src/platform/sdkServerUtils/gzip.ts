/*
 * Compresses one file into another, holding both contents whole in memory.
 */
import { gzipSync } from 'fflate';
import { FileSystem } from '../files';

export async function gzip(source: string, target: string): Promise<void> {
  await FileSystem.writeFile(target, gzipSync(await FileSystem.readBytes(source)));
}
