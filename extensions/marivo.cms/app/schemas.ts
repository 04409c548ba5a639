/*
 * Names under which models and entries are registered as resources.
 */
import { ext } from './const';

export const CMS_MODELS_SCHEMA = ext('models');
export const CMS_MODEL_INSTANCES_SCHEMA = ext('model-instances');
