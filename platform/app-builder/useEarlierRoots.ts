import { useLayoutEffect, useState } from 'react';

/**
 * Gives the ends of the roots that were drawn before in this run of the script, and nothing until
 * this one is there. Only Android draws a second one: it may end the app's activity, keep the script
 * and open the next activity with it, before or after the old one has gone.
 */
export function useEarlierRoots(ends: Promise<void>[]) {
  const [earlier, setEarlier] = useState<Promise<void>[]>();
  useLayoutEffect(() => {
    setEarlier([...ends]);
    let end = () => {};
    ends.push(
      new Promise((resolve) => {
        end = resolve;
      }),
    );
    return end;
  }, [ends]);
  return earlier;
}
