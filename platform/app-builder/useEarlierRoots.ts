import { useLayoutEffect, useState } from 'react';

/**
 * Gives the ends of the roots that were drawn before in this run of the script, and nothing until
 * this one is there. Android draws a second one when it ends the app's activity, keeps the script
 * and opens the next activity with it, before or after the old one has gone; iPhones may do the same
 * with the app's scene.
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
