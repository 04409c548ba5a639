// The native projects, as `expo prebuild` generates them from app.config.ts: made in a temporary copy,
// checked for what would stop their builds, and summed up for the models, which ask for what the app
// needs of them.
import { cpSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { packages, root } from '../native/signatures/sources';
import type { System } from '../types';
import { describeAndroid } from './androidProject';
import { describeIphone } from './iphoneProject';

/** Demo links lie on this host. */
export const LINK_HOST = 'localhost';
const LEFT_OUT = ['node_modules', 'dist', '.git', 'android', 'ios', '.expo'];

/** Gives what each project declares; `generate` runs `expo prebuild` in the folder. */
export async function describeNativeProjects(
  generate: (folder: string) => Promise<void>,
): Promise<Record<System, string[]>> {
  const folder = mkdtempSync(join(tmpdir(), 'phones-'));
  try {
    cpSync(root, folder, {
      recursive: true,
      filter: (path) => !LEFT_OUT.some((name) => path === join(root, name)),
    });
    symlinkSync(packages, join(folder, 'node_modules'), 'junction');
    await generate(folder);
    return { android: await describeAndroid(folder), ios: describeIphone(folder) };
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}
