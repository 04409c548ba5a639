import { client } from './client';
import { copyConfiguration } from './copyConfiguration';
import { findClientFaults, findMissingFiles, findWrongForms } from './findClientFaults';
import { findFaults } from './findFaults';
import { findUnknownScreens } from './findUnknownScreens';

/** What is wrong in the client's own files, and the cure: named by the tests and by `npm start`. */
export function findAllFaults(): string[] {
  const document = copyConfiguration();
  return [
    ...findFaults(document),
    ...findUnknownScreens(document),
    ...findWrongForms(client),
    ...findClientFaults(client),
    ...findMissingFiles(document),
  ];
}
