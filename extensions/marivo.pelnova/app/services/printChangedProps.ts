type Props = Record<string, unknown>;

/** For debugging: call it in a component's `componentDidUpdate` to see what made it draw again. */
export function printChangedProps(
  this: { props: Props } | void,
  previous: Props,
  current: Props = this?.props ?? {},
  isProps = true,
) {
  console.debug(`${current.title} updated`);
  const changed = Object.keys(current).filter((key) => current[key] !== previous[key]);
  if (changed.length === 0) return;
  console.debug(`${current.title} changed ${isProps ? 'props' : 'state'}:`);
  for (const key of changed) console.debug(` -> ${key}`);
}
