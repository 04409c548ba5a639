// @ts-nocheck
// Runs the scenarios of `scenarios/` on one system, each on a new phone.
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import process from 'node:process';
import { isExample } from '../config/isExample.js';
import { createPhone } from './phone';

const { env, stdout } = process;
const [os, ...names] = process.argv.slice(2);
const folder = join(__dirname, 'scenarios');
const write = (text) => stdout.write(`${text}\n`);

async function main() {
  const files = isExample ? readdirSync(folder).sort() : ['everyClient.ts'];
  const scenarios = [];
  for (const file of files) {
    // Those for both systems, and those for this one alone.
    const module = await import(join(folder, file));
    scenarios.push(...Object.entries({ ...module.default, ...module[os] }));
  }

  let failed = 0;
  const chosen = scenarios.filter(
    ([title]) => names.length === 0 || names.some((name) => title.includes(name)),
  );
  for (const [title, run] of chosen) {
    const phone = createPhone({ os, server: env.PHONE_SERVER });
    const started = Date.now();
    let error;
    try {
      await phone.control('reset');
      await run(phone);
    } catch (thrown) {
      error = thrown.message;
    }
    await phone.stop();
    const reasons = [error, ...new Set(phone.problems)].filter(Boolean);
    if (reasons.length > 0) failed += 1;
    const seconds = ((Date.now() - started) / 1000).toFixed(1);
    write(`${reasons.length > 0 ? 'FAILED' : 'ok    '} ${os}: ${title} (${seconds} s)`);
    for (const reason of reasons) write(reason.replace(/^/gm, '    '));
  }
  write(`${os}: ${chosen.length - failed} passed, ${failed} failed`);
  process.exit(failed === 0 ? 0 : 1);
}

main();
