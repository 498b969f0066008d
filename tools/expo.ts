import { spawnSync } from 'node:child_process';
import { join } from 'node:path';

/** Runs a command of this project's Node.js and leaves with it when it fails. */
export function run(
  program: string,
  args: string[],
  more: { cwd?: string; env?: Record<string, string | undefined> } = {},
) {
  const { status } = spawnSync(process.execPath, [program, ...args], {
    stdio: 'inherit',
    cwd: more.cwd,
    env: { ...process.env, ...more.env },
  });
  if (status !== 0) process.exit(status ?? 1);
}

/** Runs Expo's own tool. */
export const expo = (args: string[], more: { cwd?: string; env?: Record<string, string | undefined> } = {}) =>
  run(join(import.meta.dirname, '../node_modules/expo/bin/cli'), args, {
    ...more,
    env: { EXPO_NO_TELEMETRY: '1', CI: '1', ...more.env },
  });
