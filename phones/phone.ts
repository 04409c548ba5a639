// A phone without a phone: runs a release script of the app on modelled natives, and lets a test do
// what a member does. See README.md.
import { Buffer } from 'node:buffer';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { client } from '../config/client';
import { passTime, resetClock } from './clock';
import { createDevice } from './device';
import { createHands } from './hands';
import { createLife } from './life';
import { requestOnce } from './native/models/httpClient';
import { createScript } from './native/script';
import type { Basis, Phone } from './types';

const built = join(__dirname, '../dist/phones');

/** A phone of one system whose app talks to the server. It keeps its disk from start to start. */
export function createPhone({ os, server }: Pick<Basis, 'os' | 'server'>): Phone {
  const basis: Basis = {
    os,
    server,
    device: Object.seal(createDevice()), // a misspelt setting fails
    screen: { width: 390, height: 844 },
    disk: { store: new Map(), keychain: new Map(), files: new Map(), granted: {}, refusals: {} },
    declared: new Set(JSON.parse(readFileSync(join(built, `${os}.json`), 'utf8'))),
    client,
    problems: [],
    waits: new Set(),
    restarts: [],
    isMute: () => false,
    report(kind, message) {
      // React may still be at work when the scope is taken away.
      if (!phone.hasEnded) phone.problems.push(`${kind}: ${message}`);
    },
    demand(entry, purpose) {
      if (phone.declared.has(entry)) return;
      phone.report(
        'project',
        `${purpose} needs "${entry}", which the generated native project lacks. Set it in app.config.ts.`,
      );
    },
    pass: passTime,
    async control(what, body = {}) {
      const content = Buffer.from(JSON.stringify(body));
      const answer = await requestOnce(
        `${server}/__test/${what}`,
        'POST',
        { 'content-type': 'application/json' },
        content,
      );
      if (answer.status >= 400)
        throw new Error(`The stand-in server knows no "${what}": ${answer.content}`);
    },
    async stop() {
      phone.waits.clear();
      await script.end();
      resetClock();
    },
  };
  // The parts below complete it, those of `Natives` at each start of the script.
  const phone = basis as Phone;
  const script = createScript(phone);
  return Object.assign(phone, createLife(phone, script), createHands(phone));
}
