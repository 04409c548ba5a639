// Runs the scenarios of `scenarios/` on one system, each on a new phone.
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import process from 'node:process';
import { isExample } from '../config/isExample';
import { wait } from './hands';
import { createPhone } from './phone';
import type { Scenarios, System } from './types';

const { env, stdout } = process;
const { PHONE_SERVER: server = '', PHONE_PART: share = '1/1' } = env;
/**
 * '2/2' gives part 2 of 2. Without a share, '1/1' lets this process run all chosen scenarios.
 */
const [part, parts] = share.split('/').map(Number);
const [system, ...names] = process.argv.slice(2);
const os: System = system === 'ios' ? 'ios' : 'android';
const folder = join(__dirname, 'scenarios');
const write = (text: string) => stdout.write(`${text}\n`);

/** Those for both systems, and those for one alone. */
type ScenarioFile = Partial<Record<'default' | System, Scenarios>>;

/** With the line of the scenario. */
function describe(error: unknown) {
  if (!(error instanceof Error)) return String(error);
  // Takes the first place in the stack that lies in a scenario, such as `scenarios/back.ts:42`,
  // since the error itself is often thrown deep in a helper.
  const [line] = /scenarios\/\w+\.ts:\d+/.exec(error.stack ?? '') ?? [];
  return line ? `${error.message}\nat ${line}` : error.message;
}

async function main() {
  // Sorted, so that both processes number the scenarios alike; otherwise their shares could
  // overlap or leave gaps.
  const files = isExample ? readdirSync(folder).sort() : ['everyClient.ts'];
  const scenarios: [title: string, run: Scenarios[string]][] = [];
  for (const file of files) {
    const module: ScenarioFile = await import(join(folder, file));
    // Where a file has the same title in both, the scenario of the system replaces the common one.
    scenarios.push(...Object.entries({ ...module.default, ...module[os] }));
  }

  let failed = 0;
  // The share is taken after the names are filtered. Of five chosen scenarios, part 1/2 runs those
  // at 0, 2 and 4, and part 2/2 those at 1 and 3.
  const chosen = scenarios
    .filter(([title]) => names.length === 0 || names.some((name) => title.includes(name)))
    .filter((_, at) => at % parts === part - 1);
  for (const [title, run] of chosen) {
    const phone = createPhone({ os, server });
    const started = Date.now();
    let error: string | undefined;
    try {
      // The scenarios of this process share one server, so each begins by clearing what the one
      // before has set.
      await phone.control('reset');
      await run(phone);
      await wait(0); // a step that nobody awaits begins
      // Has to come before `phone.stop`, which empties `waits`.
      for (const tell of phone.waits)
        throw new Error(`An "await" is missing: nobody waited for ${tell()}`);
    } catch (thrown) {
      error = describe(thrown);
    }
    // Stopped before the problems are read, so that what is reported during the stop still counts
    // against this scenario.
    await phone.stop();
    // A scenario can finish its steps and fail all the same, through problems the phone has noted.
    // The set tells a repeated one once.
    const reasons = [error, ...new Set(phone.problems)].filter((reason) => reason !== undefined);
    if (reasons.length > 0) {
      failed += 1;
      // Before the first start there are none.
      reasons.push(...(phone.logs ?? []).slice(-5).map((text) => `console: ${text}`));
    }
    const seconds = ((Date.now() - started) / 1000).toFixed(1);
    write(`${reasons.length > 0 ? 'FAILED' : 'ok    '} ${os}: ${title} (${seconds} s)`);
    for (const reason of reasons) write(reason.replace(/^/gm, '    '));
  }
  // `run.ts` finds the numbers by the form of this line at the end of the output, so nothing may
  // be written after it.
  write(`${os}: ${chosen.length - failed} passed, ${failed} failed`);
  process.exit(failed === 0 ? 0 : 1);
}

main();
