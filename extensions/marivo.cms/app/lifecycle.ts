/*
 * Registers where models and their entries are fetched when the app starts. Both addresses take
 * the model's key and an optional query; what arrives goes through readModel or readInstance.
 */
import { API_ENDPOINT } from '~/config/servers';
import { registerResource } from '~/platform/resource-store';
import { CMS_MODEL_INSTANCES_SCHEMA, CMS_MODELS_SCHEMA } from './schemas';
import { readInstance, readModel } from './services/readModel';

const headers = { Accept: 'application/vnd.api+json' };

export function appDidMount() {
  registerResource({
    schema: CMS_MODELS_SCHEMA,
    request: { endpoint: `${API_ENDPOINT}/cms/model/{cmsModelKey}/{?query*}`, headers },
    accept: readModel,
  });
  // Here nulls are kept, unlike for the models above.
  registerResource({
    schema: CMS_MODEL_INSTANCES_SCHEMA,
    request: { endpoint: `${API_ENDPOINT}/cms/instances/{cmsModelKey}/{?query*}`, headers },
    // The club's own pages get the entries as they were sent.
    keepsNull: true,
    accept: readInstance,
  });
}
