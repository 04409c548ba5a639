import { spawn } from 'node:child_process';

/** Starts the stand-in server that lies in a folder, until this process ends. Port 0 takes any free one. */
export function startServer(folder, port = 0) {
  const server = spawn(process.execPath, ['--import', 'tsx', 'backend/main.ts'], {
    cwd: folder,
    env: { ...process.env, BACKEND_PORT: String(port) },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  process.on('exit', () => server.kill());
  return new Promise((resolve, reject) => {
    server.stdout.on('data', (text) => {
      const url = /http:\S+/.exec(text)?.[0];
      if (url) resolve(url);
    });
    server.on('close', () => reject(new Error('The stand-in server did not start')));
  });
}
