import { useEffect, useRef, useState } from 'react';
import { Image } from 'react-native';
import { toMediaAddress } from '~/platform/device/addresses';
import { useTries } from './useTries';

export interface PictureSize {
  width: number;
  height: number;
}

/** Pictures that were measured once have their place from the first moment on. */
const known = new Map<string, PictureSize>();

/** A remote picture's own size, once it is known; one that failed is measured again later. */
export function usePictureSize(uri?: string | null) {
  const [answer, setAnswer] = useState<{ uri: string; size?: PictureSize }>();
  const { attempt, fail } = useTries(uri);
  const latestFail = useRef(fail);
  latestFail.current = fail;

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt measures anew
  useEffect(() => {
    if (!uri || known.has(uri)) return;
    let isCurrent = true;
    Image.getSize(
      toMediaAddress(uri),
      (width, height) => {
        known.set(uri, { width, height });
        if (isCurrent) setAnswer({ uri, size: { width, height } });
      },
      () => {
        if (!isCurrent) return;
        setAnswer({ uri });
        latestFail.current();
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [uri, attempt]);

  const size = uri ? known.get(uri) : undefined;
  return { size, hasFailed: !size && Boolean(uri) && answer?.uri === uri };
}
