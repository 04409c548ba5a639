import type { AnyComponent } from '~/platform/app-builder';
import { modalQueueAdd } from '../state/actions';

const registry: Record<string, AnyComponent> = {};

/** Makes modal components known under the names that queue entries use. */
export function registerGlobalModalComponents(components: Record<string, AnyComponent>) {
  if (typeof components !== 'object' || components === null || Array.isArray(components)) {
    console.warn('Trying to attach components with invalid structure: ', components);
    return;
  }
  for (const name of Object.keys(components)) {
    // Read when the modal opens: its module may load then.
    const get = () => components[name];
    Object.defineProperty(registry, name, { get, configurable: true });
  }
}

export const getGlobalModalComponent = (name = '') =>
  Object.hasOwn(registry, name) ? registry[name] : undefined;

/** The action that queues a component as a sheet rising from the bottom edge. */
export const openInBottomModal = (
  componentName: string,
  componentProps: Record<string, unknown> = {},
) =>
  modalQueueAdd({
    componentName,
    componentProps,
    modalProps: {
      propagateSwipe: true,
      shouldShowNavBar: false,
      animationIn: 'slideInUp',
      animationOut: 'slideOutDown',
      avoidKeyboard: true,
      style: {
        modal: { margin: 0, justifyContent: 'flex-end' },
        container: {
          maxHeight: '80%',
          borderTopLeftRadius: 15,
          borderTopRightRadius: 15,
          flex: 0,
        },
      },
    },
  });
