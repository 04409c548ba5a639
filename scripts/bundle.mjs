import { spawnSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, resolve } from 'node:path';

/** Runs Expo's tools on the app in a folder. */
export function runExpo(folder, args, env) {
  const cli = createRequire(resolve(folder, 'package.json')).resolve('expo/bin/cli');
  const { status, stdout, stderr } = spawnSync(process.execPath, [cli, ...args], {
    cwd: folder,
    env: { ...process.env, ...env, EXPO_NO_TELEMETRY: '1', CI: 'true' },
    encoding: 'utf8',
  });
  if (status !== 0) throw new Error(`expo ${args.join(' ')} failed:\n${stdout}${stderr}`);
}

/** Bundles a file of an app like a released one: a script, and its pictures and fonts beside it. */
export function bundle(folder, entry, output, script, env) {
  const file = resolve(output, script);
  mkdirSync(dirname(file), { recursive: true });
  const source = ['--platform', 'web', '--dev', 'false', '--entry-file', entry];
  const target = ['--bundle-output', file, '--assets-dest', resolve(output)];
  runExpo(folder, ['export:embed', ...source, ...target], env);
}
