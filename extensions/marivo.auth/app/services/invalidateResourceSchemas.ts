import { getStore } from '~/extensions/trellik.state/app/store';
import { invalidate } from '~/platform/resource-store';

/** Marks the loaded data of these types as due for a reload. */
export async function invalidateResourceSchemas(schemas: string[]): Promise<boolean> {
  try {
    for (const schema of schemas) await getStore()!.dispatch(invalidate(schema));
    return true;
  } catch (error) {
    console.warn('Loaded data could not be marked as outdated', error);
    return false;
  }
}
