// @ts-nocheck
// Animations that run on the native side. They take the time that their settings ask for; views don't
// move meanwhile.

const FRAME_MS = 1000 / 60;
const LONGEST = 60 * 60;

/** A spring as both systems calculate it: where it is after that many seconds, and how fast. */
function createSpring({ stiffness, damping, mass, initialVelocity, toValue }, from) {
  const zeta = damping / (2 * Math.sqrt(stiffness * mass));
  const omega = Math.sqrt(stiffness / mass);
  const way = toValue - from;
  const start = -initialVelocity;
  return (time) => {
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

/** The values that one round goes through, frame by frame. */
const rounds = {
  frames: ({ frames, toValue }, from) => frames.map((part) => from + part * (toValue - from)),
  spring(config, from) {
    const { toValue, restSpeedThreshold, restDisplacementThreshold, overshootClamping } = config;
    const spring = createSpring(config, from);
    const values = [from];
    while (values.length < LONGEST) {
      const { value, speed } = spring((values.length * FRAME_MS) / 1000);
      const isAtRest =
        Math.abs(speed) <= restSpeedThreshold &&
        Math.abs(toValue - value) <= restDisplacementThreshold;
      const isBeyond = from < toValue ? value > toValue : value < toValue;
      if (isAtRest || (overshootClamping && isBeyond)) break;
      values.push(value);
    }
    return [...values, toValue];
  },
  decay({ velocity, deceleration }, from) {
    const slowing = 1 - deceleration;
    const values = [from];
    while (values.length < LONGEST) {
      const time = values.length * FRAME_MS;
      const value = from + (velocity / slowing) * (1 - Math.exp(-slowing * time));
      if (Math.abs(value - values.at(-1)) < 0.1) break;
      values.push(value);
    }
    return values;
  },
};

export function createAnimationModels(phone) {
  const values = new Map();
  const running = new Map();

  /** Ends an animation early: its value stays where it is. */
  function stopAnimation(id) {
    const animation = running.get(id);
    if (!animation) return;
    const { node, round, started, timer, done } = animation;
    running.delete(id);
    clearTimeout(timer);
    const frame = Math.round((Date.now() - started) / FRAME_MS) % round.length;
    values.set(node, round[frame]);
    setTimeout(done, 0, { finished: false, value: round[frame], offset: 0 });
  }
  const stopAll = (node) => {
    for (const [id, animation] of running) if (animation.node === node) stopAnimation(id);
  };

  const module = {
    createAnimatedNode(node, { value }) {
      if (value !== undefined) values.set(node, value);
    },
    setAnimatedNodeValue(node, value) {
      stopAll(node);
      values.set(node, value);
    },
    startAnimatingNode(id, node, config, done) {
      const round = rounds[config.type](config, values.get(node) ?? 0);
      const animation = { node, round, started: Date.now(), done };
      running.set(id, animation);
      if (config.iterations === -1) return; // goes on for ever, without a timer
      const end = () => {
        running.delete(id);
        values.set(node, round.at(-1));
        done({ finished: true, value: round.at(-1), offset: 0 });
      };
      const frames = (config.iterations ?? 1) * (round.length - 1);
      animation.timer = setTimeout(end, frames * FRAME_MS * phone.device.animationScale);
    },
    stopAnimation,
    getValue: (node, done) => done(values.get(node) ?? 0),
  };
  /** Whether something still moves to its place. */
  phone.isMoving = () => [...running.values()].some(({ timer }) => timer);
  return {
    turbo: { [phone.os === 'ios' ? 'NativeAnimatedTurboModule' : 'NativeAnimatedModule']: module },
  };
}
