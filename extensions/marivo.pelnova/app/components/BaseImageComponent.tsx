import { type ComponentProps, useEffect, useState } from 'react';
import { request } from '~/platform/http';
import { Image } from '~/platform/kit';

const GRAPH_API = 'graph.facebook.com';

/** Where an address of a profile picture leads; the empty text when it leads nowhere. */
async function getRedirect(address: string): Promise<string> {
  try {
    const response = await request(address);
    return response.status === 200 ? response.url : '';
  } catch {
    console.warn('cannot get redirected image');
    return '';
  }
}

/** A picture; one from the social network's profiles is looked up where its address leads. */
export function BaseImageComponent({ source, ...props }: ComponentProps<typeof Image>) {
  const [target, setTarget] = useState('');
  const address = typeof source === 'object' && source && 'uri' in source ? source.uri : undefined;
  const profile = address?.includes(GRAPH_API) ? address : undefined;

  useEffect(() => {
    if (!profile) return;
    let isCurrent = true;
    setTarget('');
    getRedirect(profile).then((found) => isCurrent && setTarget(found));
    return () => {
      isCurrent = false;
    };
  }, [profile]);

  return <Image {...props} source={profile && target ? { uri: target } : source} />;
}
