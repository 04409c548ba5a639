// @ts-nocheck
// The object that Expo's native core puts into the global scope.

export function createExpo(phone) {
  const { binding } = phone;
  const listeners = new WeakMap();
  const listenersOf = (emitter, name) => {
    if (!listeners.has(emitter)) listeners.set(emitter, new Map());
    const all = listeners.get(emitter);
    if (!all.has(name)) all.set(name, new Set());
    return all.get(name);
  };

  class EventEmitter {
    addListener(name, listener) {
      listenersOf(this, name).add(listener);
      return { remove: () => this.removeListener(name, listener) };
    }
    removeListener(name, listener) {
      listenersOf(this, name).delete(listener);
    }
    removeAllListeners(name) {
      listenersOf(this, name).clear();
    }
    emit(name, ...values) {
      for (const listener of [...listenersOf(this, name)]) listener(...values);
    }
    listenerCount(name) {
      return listenersOf(this, name).size;
    }
  }
  class NativeModule extends EventEmitter {}
  let lastId = 0;
  class SharedObject extends EventEmitter {
    constructor() {
      super();
      Object.defineProperty(this, '__expo_shared_object_id__', { value: ++lastId });
    }
    release() {}
  }
  class SharedRef extends SharedObject {}

  const modules = {};
  for (const name of binding.listExpoModules()) {
    let module;
    Object.defineProperty(modules, name, {
      enumerable: true,
      get: () => (module ??= binding.bindExpoModule(name, { NativeModule, SharedObject })),
    });
  }
  return {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    modules,
    getViewConfig(module, view) {
      const owner = binding.getExpoView(module, view);
      if (!owner) return null;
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
    uuidv4: () => phone.randomUUID(),
    uuidv5: () => phone.randomUUID(),
    reloadAppAsync: async () => phone.requestRestart('reload'),
    cacheDir: 'file:///cache/',
    documentsDir: 'file:///documents/',
  };
}
