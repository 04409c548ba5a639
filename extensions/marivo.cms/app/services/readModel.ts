/*
 * Turns a model or an entry as it was sent into the shape that the state types describe, putting
 * each list through `complete` with the properties its items must have. A field without a name or
 * type gets an empty string.
 */
import { complete, type Sent } from '~/platform/http';
import type { CmsModel, CmsModelInstance } from '../state/types';

/** A model with the fields, options and conditions that name what they are about. */
export const readModel = ({ definition, ...model }: Sent<CmsModel>) => ({
  ...model,
  definition: {
    ...definition,
    fields: complete(definition?.fields, 'key').map(({ options, ...field }) => ({
      ...field,
      name: field.name ?? '',
      type: field.type ?? '',
      ...(options && { options: complete(options, 'name') }),
    })),
    ...(definition?.header_components && {
      header_components: complete(definition.header_components, 'name'),
    }),
    show_details_requirements: complete(definition?.show_details_requirements, 'source', 'key'),
  },
});

/**
 * An entry without `data` gets an empty object, so looking up a field's value gives undefined
 * instead of throwing.
 */
export const readInstance = ({ data, images, files, ...instance }: Sent<CmsModelInstance>) => ({
  ...instance,
  data: data ?? {},
  images: complete(images, 'key', 'image'),
  files: complete(files, 'key', 'file'),
});
