// Starts the stand-in server and the app for a browser: `npm start`.
import { spawn } from 'node:child_process';
import { connect } from 'node:net';
import { client } from '../config/client.js';
import { whenEnded } from './ending.mjs';
import { installPackages } from './install.mjs';
import { showOutput } from './terminal.mjs';

const port = Number(process.env.PORT || 8081);
const backendPort = Number(
  process.env.BACKEND_PORT || (process.env.PORT ? Number(process.env.PORT) + 1 : 8787),
);
const backend = `http://localhost:${backendPort}`;
const children = [];
/** The last words of what has been started. */
let output = '';

function stop(code) {
  for (const child of children) child.kill();
  process.exit(code);
}

function fail(message) {
  console.error(message);
  stop(1);
}

function isPortInUse(number, host) {
  return new Promise((resolve) => {
    const socket = connect({ port: number, host });
    socket.once('connect', () => {
      socket.destroy();
      resolve(true);
    });
    socket.once('error', () => resolve(false));
  });
}

function start(name, args, env) {
  const child = spawn(process.execPath, args, {
    env: { ...process.env, ...env },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  const keep = (data) => {
    output = (output + data).slice(-4000);
  };
  child.stdout.on('data', keep);
  child.stderr.on('data', keep);
  child.on('exit', (code) => fail(`${output}\n${name} stopped (${code}).`));
  children.push(child);
  return child;
}

async function waitFor(url, seconds) {
  // Node's last words on an error. Who watches the script waits for its files to change then.
  for (let left = seconds; left > 0 && !/^Node\.js v/m.test(output); left -= 1) {
    try {
      const response = await fetch(url);
      if (response.ok) return response;
    } catch {}
    await new Promise((resolve) => setTimeout(resolve, 1000));
  }
  return fail(`${output}\nNo answer from ${url}.`);
}

whenEnded(() => stop(0));

try {
  installPackages();
} catch (error) {
  fail(error.message);
}
for (const used of [port, backendPort]) {
  if ((await isPortInUse(used, '127.0.0.1')) || (await isPortInUse(used, '::1'))) {
    fail(`Port ${used} is in use. Choose another one: PORT=8090 npm start`);
  }
}

// It begins anew with each change of its files or of the client's, and names those that are broken.
const watched = ['backend', 'config'].flatMap((folder) => ['--include', folder]);
const server = start(
  'The stand-in server',
  ['node_modules/tsx/dist/cli.mjs', 'watch', '--clear-screen=false', ...watched, 'backend/main.ts'],
  { BACKEND_PORT: String(backendPort) },
);
/** What it finds wrong in the client's files, though the app starts. */
let faults = '';
server.stderr.on('data', (data) => {
  faults += data;
});
start('The bundler', ['node_modules/expo/bin/cli', 'start', '--web', '--port', String(port)], {
  EXPO_PUBLIC_DEMO: backend,
  EXPO_NO_TELEMETRY: '1',
  BROWSER: 'none',
  CI: process.env.CI ?? '',
});

await waitFor(`${backend}/api/v1/clients/${client.appId}/app-settings/`, 30);
const page = await (await waitFor(`http://localhost:${port}/`, 120)).text();
const script = page.match(/<script src="([^"]+)"/)?.[1];
if (script) {
  const bundle = await fetch(new URL(script.replaceAll('&amp;', '&'), `http://localhost:${port}/`));
  if (!bundle.ok) fail(`The app can't be built:\n${(await bundle.json()).message}`);
  await bundle.arrayBuffer();
}
if (faults) console.log(faults.trimEnd());
console.log(
  `Ready: http://localhost:${port}   Log in as anna@tesmar.example with the password Kipferl2024`,
);
children.forEach(showOutput);
