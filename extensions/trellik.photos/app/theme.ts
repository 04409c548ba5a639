import { createScopedResolver, type Style } from '~/platform/kit';
import { ext } from './const';

export const createStyles = (): Style => ({
  [ext('PhotosGrid')]: {
    list: { listContent: { padding: createScopedResolver(ext())('mediumGutter') } },
  },
});
