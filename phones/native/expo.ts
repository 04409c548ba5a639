// The object that Expo's native core puts into the global scope.
import { randomUUID } from 'node:crypto';
import type { Phone } from '../types';

type Listener = (...values: unknown[]) => void;

export function createExpo(phone: Phone) {
  const { binding } = phone;
  // Keyed weakly by emitter, so an emitter that the app drops takes its listeners with it.
  const listeners = new WeakMap<object, Map<string, Set<Listener>>>();
  // Stores the set even when it was only asked for, so every caller works on the live one. A name
  // nobody listens to has an empty set, and counting, clearing or emitting needs no check.
  const listenersOf = (emitter: object, name: string) => {
    const all = listeners.get(emitter) ?? new Map<string, Set<Listener>>();
    const own = all.get(name) ?? new Set<Listener>();
    listeners.set(emitter, all.set(name, own));
    return own;
  };

  class EventEmitter {
    addListener(name: string, listener: Listener) {
      // As this is a set, a function added twice under one name is called once, and a single
      // removal ends it.
      listenersOf(this, name).add(listener);
      return { remove: () => this.removeListener(name, listener) };
    }
    removeListener(name: string, listener: Listener) {
      listenersOf(this, name).delete(listener);
    }
    removeAllListeners(name: string) {
      listenersOf(this, name).clear();
    }
    emit(name: string, ...values: unknown[]) {
      // Goes through a copy, so a listener that removes itself or adds another while it runs
      // doesn't change who hears this event.
      for (const listener of [...listenersOf(this, name)]) listener(...values);
    }
    listenerCount(name: string) {
      return listenersOf(this, name).size;
    }
  }
  class NativeModule extends EventEmitter {}
  let lastId = 0;
  class SharedObject extends EventEmitter {
    constructor() {
      super();
      // Ids count up from 1 across all subclasses of this object; the property can't be written or
      // enumerated.
      Object.defineProperty(this, '__expo_shared_object_id__', { value: ++lastId });
    }
    release() {}
  }
  class SharedRef extends SharedObject {}

  const modules = {};
  for (const name of binding.listExpoModules()) {
    let module: object | undefined;
    Object.defineProperty(modules, name, {
      enumerable: true,
      // A module is bound when it is first read and then stays the same object, so listing the
      // names binds none.
      get: () => (module ??= binding.bindExpoModule(name, { NativeModule, SharedObject })),
    });
  }
  return {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    modules,
    getViewConfig(module: string, view?: string) {
      const owner = binding.getExpoView(module, view);
      if (!owner) return null;
      // The event "onLoad" becomes the key "topLoad", which leads back to the prop "onLoad".
      const events = owner.events.map((name) => [
        `top${name.slice(2)}`,
        { registrationName: name },
      ]);
      const attributes = [...Object.keys(owner.props ?? {}), ...owner.events].map((name) => [
        name,
        true,
      ]);
      return {
        validAttributes: Object.fromEntries(attributes),
        directEventTypes: Object.fromEntries(events),
      };
    },
    uuidv4: () => randomUUID(),
    uuidv5: () => randomUUID(),
    reloadAppAsync: async () => phone.requestRestart('reload'),
    cacheDir: 'file:///cache/',
    documentsDir: 'file:///documents/',
  };
}
