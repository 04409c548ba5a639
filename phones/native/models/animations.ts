// Animations that run on the native side. They take the time that their settings ask for; views don't
// move meanwhile.
import type { Models, Phone } from '../../types';

/**
 * Computes a whole animation in advance as a list of values, one for each frame at 60 a second,
 * and then only waits. `startAnimatingNode` takes the node's present value, lets `listValues`
 * choose the formula and sets one timer for the end; nothing is written to the node in between.
 * Whoever stops an animation early gets the value of the frame that the clock has reached.
 * `values` and `running` are shared by all methods, and `phone.isMoving` tells from the timers
 * whether something is still due to end.
 */
const FRAME_MS = 1000 / 60;
/**
 * The most frames that a spring or a decay may list: 3600, a minute's worth. It ends the loops for
 * settings that never come to rest.
 */
const LONGEST = 60 * 60;

interface Frames {
  type: 'frames';
  /**
   * Shares of the way, not values: from 20 to 100, a part of 0.5 gives 20 + 0.5 * 80 = 60.
   */
  frames: number[];
  toValue: number;
}
interface Spring {
  type: 'spring';
  stiffness: number;
  damping: number;
  mass: number;
  initialVelocity: number;
  toValue: number;
  restSpeedThreshold: number;
  restDisplacementThreshold: number;
  overshootClamping: boolean;
}
interface Decay {
  type: 'decay';
  /**
   * Per millisecond, as `slowDown` multiplies it by times in milliseconds; a spring's velocity is
   * per second.
   */
  velocity: number;
  deceleration: number;
}
type Config = (Frames | Spring | Decay) & {
  /** -1: for ever. */
  iterations?: number;
};

interface Animation {
  node: number;
  /** Its values, frame by frame. */
  round: number[];
  started: number;
  /**
   * Missing while an animation goes on for ever.
   */
  timer?: ReturnType<typeof setTimeout>;
  done(result: { finished: boolean; value: number; offset: number }): void;
}

/**
 * Where a spring is after that many seconds, and how fast: React Native's `SpringAnimation.kt` and
 * `RCTSpringAnimation.mm`.
 */
function createSpring(
  { stiffness, damping, mass, initialVelocity, toValue }: Spring,
  from: number,
) {
  // Below 1 the spring swings past its goal, from 1 on it creeps up to it. Stiffness 100, damping
  // 10 and mass 1 give omega 10 and zeta 10 / (2 * 10) = 0.5.
  const zeta = damping / (2 * Math.sqrt(stiffness * mass));
  const omega = Math.sqrt(stiffness / mass);
  const way = toValue - from;
  const start = -initialVelocity;
  return (time: number) => {
    // Needs its own formula: at zeta 1 `damped` would be 0, and the one below divides by it.
    if (zeta >= 1) {
      const envelope = Math.exp(-omega * time);
      return {
        value: toValue - envelope * (way + (start + omega * way) * time),
        speed: envelope * (start * (time * omega - 1) + time * way * omega ** 2),
      };
    }
    const damped = omega * Math.sqrt(1 - zeta ** 2);
    const envelope = Math.exp(-zeta * omega * time);
    const [sine, cosine] = [Math.sin(damped * time), Math.cos(damped * time)];
    const push = start + zeta * omega * way;
    return {
      value: toValue - envelope * ((push / damped) * sine + way * cosine),
      speed:
        zeta * omega * envelope * ((sine * push) / damped + way * cosine) -
        envelope * (cosine * push - damped * way * sine),
    };
  };
}

function swing(config: Spring, from: number) {
  const { toValue, restSpeedThreshold, restDisplacementThreshold, overshootClamping } = config;
  const spring = createSpring(config, from);
  const values = [from];
  while (values.length < LONGEST) {
    const { value, speed } = spring((values.length * FRAME_MS) / 1000);
    // Both must be small: a spring is slow at each turning point and fast when it crosses its
    // goal.
    const isAtRest =
      Math.abs(speed) <= restSpeedThreshold &&
      Math.abs(toValue - value) <= restDisplacementThreshold;
    const isBeyond = from < toValue ? value > toValue : value < toValue;
    if (isAtRest || (overshootClamping && isBeyond)) break;
    values.push(value);
  }
  // The value that ended the loop is left out and the goal itself added, so the spring lands on it
  // exactly.
  return [...values, toValue];
}

/** React Native's `DecayAnimation.kt` and `RCTDecayAnimation.mm`. */
function slowDown({ velocity, deceleration }: Decay, from: number) {
  const slowing = 1 - deceleration;
  const values = [from];
  while (values.length < LONGEST) {
    const time = values.length * FRAME_MS;
    // Nears `from + velocity / slowing`: velocity 1 and deceleration 0.998 go 1 / 0.002 = 500 far,
    // 16.4 of it in the first frame.
    const value = from + (velocity / slowing) * (1 - Math.exp(-slowing * time));
    // Ends once a frame moves less than 0.1. A velocity of 0 leaves just the start, and so a round
    // without duration.
    if (Math.abs(value - values.at(-1)!) < 0.1) break;
    values.push(value);
  }
  return values;
}

/** The values that one round goes through, frame by frame. */
function listValues(config: Config, from: number) {
  if (config.type === 'spring') return swing(config, from);
  if (config.type === 'decay') return slowDown(config, from);
  return config.frames.map((part) => from + part * (config.toValue - from));
}

export function createAnimationModels(phone: Phone): Models {
  const values = new Map<number, number>();
  const running = new Map<number, Animation>();

  /** Ends an animation early: its value stays where it is. */
  function stopAnimation(id: number) {
    const animation = running.get(id);
    if (!animation) return;
    const { node, round, started, timer, done } = animation;
    // Taken out at once, so a second stop finds nothing and `done` isn't called twice.
    running.delete(id);
    clearTimeout(timer);
    // The remainder brings the count back into the list when rounds repeat.
    const frame = Math.round((performance.now() - started) / FRAME_MS) % round.length;
    values.set(node, round[frame]);
    // Put off, so that the caller finishes its own work before the script hears of the end.
    setTimeout(done, 0, { finished: false, value: round[frame], offset: 0 });
  }
  const stopAll = (node: number) => {
    for (const [id, animation] of running) if (animation.node === node) stopAnimation(id);
  };

  const module = {
    createAnimatedNode(node: number, { value }: { value?: number }) {
      if (value !== undefined) values.set(node, value);
    },
    setAnimatedNodeValue(node: number, value: number) {
      // Must come first: stopping writes the value of the current frame, which would otherwise
      // replace the new one.
      stopAll(node);
      values.set(node, value);
    },
    startAnimatingNode(id: number, node: number, config: Config, done: Animation['done']) {
      const round = listValues(config, values.get(node) ?? 0);
      const animation: Animation = { node, round, started: performance.now(), done };
      running.set(id, animation);
      if (config.iterations === -1) return; // goes on for ever, without a timer
      const end = () => {
        running.delete(id);
        const value = round.at(-1) ?? 0;
        values.set(node, value);
        done({ finished: true, value, offset: 0 });
      };
      // A round of 61 values has 60 steps between them; three rounds take 180 frames, or 3 seconds
      // at a scale of 1.
      const frames = (config.iterations ?? 1) * (round.length - 1);
      animation.timer = setTimeout(end, frames * FRAME_MS * phone.device.animationScale);
    },
    stopAnimation,
    getValue: (node: number, done: (value: number) => void) => done(values.get(node) ?? 0),
  };
  // Endless animations have no timer and don't count, or whoever waits for rest would wait for
  // ever.
  phone.isMoving = () => [...running.values()].some(({ timer }) => timer);
  return {
    turbo: { [phone.os === 'ios' ? 'NativeAnimatedTurboModule' : 'NativeAnimatedModule']: module },
  };
}
