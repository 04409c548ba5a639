import { findAllFaults } from '~/config/findAllFaults';
import { startServer } from './server';

/** The app starts with most of them, and then lacks a screen or a colour without a word. */
function nameFaults() {
  try {
    for (const fault of findAllFaults()) console.warn(fault);
  } catch (error) {
    console.warn('The files in config/ could not be checked:', error);
  }
}

startServer(Number(process.env.BACKEND_PORT ?? 8787)).then((server) => {
  console.log(`Stand-in server: ${server.url}`);
  nameFaults();
});
