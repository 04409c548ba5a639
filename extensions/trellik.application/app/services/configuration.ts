import { readConfiguration } from '~/config';
import { lazyRecord } from '~/platform/app-builder';

type Document = ReturnType<typeof readConfiguration>;

/** The built-in configuration document, read when somebody asks for it. */
export const configuration = lazyRecord(
  ['data', 'included'],
  (part) => readConfiguration()[part as keyof Document],
) as unknown as Document;
