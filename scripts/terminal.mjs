import { createInterface } from 'node:readline';
import { stripVTControlCharacters } from 'node:util';

/** What the app in the browser logs reaches the bundler's output, too; its further lines follow it. */
const LOGGED = /^\w+\s+(DEBUG|INFO|LOG)\s/;
const REPORTED = /^(\w+\s+)?(ERROR|WARN)\s|^\w+ Bundl/;
const INSIDE_PACKAGES = /^at .*node_modules/;

/** Passes on what a process reports from now on, so that broken files name themselves. */
export function showOutput({ stdout, stderr }) {
  for (const input of [stdout, stderr]) {
    let isLogged = false;
    createInterface({ input }).on('line', (line) => {
      const text = stripVTControlCharacters(line).trim();
      if (LOGGED.test(text)) isLogged = true;
      else if (REPORTED.test(text)) isLogged = false;
      if (text && !isLogged && !INSIDE_PACKAGES.test(text)) console.log(line.trimEnd());
    });
  }
}
