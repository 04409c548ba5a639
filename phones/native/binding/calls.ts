// A call of a native function: its arguments are checked, then a model answers. What is wrong is
// reported with its cure, whatever the app makes of the error.
import type { Phone } from '../../types';
import { setNativeTimeout } from '../engine';

const ADVICE = {
  call: "The installed package wants another call: change the caller, mostly in platform/device, or the package's version.",
  model:
    "Describe in phones/native/models what it answers, after a look at the package's native source.",
  package:
    'The installed package has renamed or dropped it: look for its successor, then change the caller and the model in phones/native/models.',
};

export interface Call {
  /** Its module and its name, such as "RNShare.open". */
  label: string;
  /** Says what is wrong with the arguments, or nothing. */
  check(args: unknown[]): string | undefined;
  /** What the model answers. */
  answer: unknown;
  hasPromise?: boolean;
  /** Gives nothing back; it may still call one of its arguments. */
  isVoid?: boolean;
}

export type Calls = ReturnType<typeof createCalls>;

const isFunction = (value: unknown) => typeof value === 'function';

/** What a model says under that name. */
export const readModel = (model: object | undefined, name: string): unknown =>
  model && Reflect.get(model, name);

export const countArguments = (args: unknown[], least: number, most = least) =>
  args.length < least || args.length > most
    ? `called with ${args.length} arguments (expected ${least === most ? least : `${least} to ${most}`})`
    : undefined;

export function createCalls(phone: Pick<Phone, 'isMute' | 'report'>) {
  const refuse = (message: string, advice: keyof typeof ADVICE) => {
    phone.report('native', `${message}. ${ADVICE[advice]}`);
    return new TypeError(message);
  };

  /** Gives the function that the script calls. */
  const bind = ({ label, check, answer, hasPromise = false, isVoid = false }: Call) =>
    function (this: unknown, ...args: unknown[]): unknown {
      const fail = (error: TypeError) => {
        if (hasPromise) return Promise.reject(error);
        throw error;
      };
      const mismatch = check(args);
      if (mismatch) return fail(refuse(`${label}: ${mismatch}`, 'call'));
      // A callback among the arguments isn't called either.
      if (phone.isMute(label)) return hasPromise ? new Promise(() => undefined) : undefined;
      if (typeof answer !== 'function') {
        const isAwaited = !isVoid || args.some(isFunction);
        return isAwaited ? fail(refuse(`${label} has no model`, 'model')) : undefined;
      }
      const hasCallback = isVoid && args.some(isFunction);
      if (!hasPromise && !hasCallback) return answer.apply(this, args);
      // Natives answer later, never within the call.
      const answered = new Promise((resolve, reject) => {
        setNativeTimeout(async () => {
          try {
            resolve((await answer.apply(this, args)) ?? null);
          } catch (error) {
            reject(error);
          }
        });
      });
      if (hasPromise) return answered;
      answered.catch((error) => phone.report('native', `${label}: ${error}`));
      return undefined;
    };

  return { refuse, bind };
}
